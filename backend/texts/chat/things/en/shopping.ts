/** Shops, presents and parcels. Words people type, then remarks on the thing. */
export const shopping = `
shopping | One thing on the list, seven things in the bag. | With a list or without? | Shopping takes longer than anybody says it will.
online shopping, shopping online, shopping cart, add to cart, in my cart | Carts are patient. They can wait for weeks. | Things look bigger in the pictures.
window shopping | The cheapest kind, and still fun. | No bags to carry afterward.
grocery store, supermarket | Who leaves with only milk? Nobody yet. | Hungry people buy the strangest things there. | Every cart has one wheel with its own plans.
groceries, grocery shopping, grocery run | All the bags in one trip, or it doesn't count. | The thing that was needed stays at the store. | What's the snack? There's a snack in there somewhere.
grocery list, shopping list | It's usually on the kitchen table when it's needed. | Half of it is in a code that one person can read.
farmers market | The tomatoes there come with a conversation. | What's in season? I only know the dates.
costco, sams club, sam's club | In for eggs, out with a kayak. | The free samples are practically lunch.
walmart | There's nothing that isn't somewhere in there. | Walmart after midnight is its own world, I hear.
target run, went to target, going to target, at target | By the second aisle, the list is forgotten. | The little cheap things are right by the door. Very clever.
trader joes, trader joe's, aldi, whole foods | People get very loyal to one snack there. | Which snack is it this time?
dollar store, dollar tree | Party hats, tape, and a very odd snack. | A small bag of treasure, every time.
home depot, lowes, hardware store | One screw, and it takes an hour. | It smells like big plans, people say. | Every project needs three trips there.
mall, food court | Pretzels can be smelled from three floors away. | Malls are good for walking in any weather.
bookstore, book store | In for five minutes, out after closing time. | Old bookstores have the best smell, people say.
toy store, toy shop | Grown-ups press all the buttons, too. | Which aisle first?
pet store, pet shop | “Just looking” has ended with a hamster before. | Everybody talks to the parrot.
antique store, antique shop, vintage store | Half of it looks like somebody's grandma's kitchen. | Everything in there has had another life.
gift shop, souvenir | Funny how it's right at the exit. | Magnet or mug? It usually comes down to that.
convenience store, corner store, 7-eleven | Open when nothing else is. | The snack choices get bolder after ten.
checkout, checkout line, self checkout | Why is the other line faster? | “Unexpected item.” It's always the bag.
coupon, promo code, discount code | Expired yesterday, most of the time. | Saving a dollar feels better than a dollar should.
receipt | They fade just before they're needed. | Some are longer than a scarf.
gift card | They all end up with 37 cents on them. | What will it turn into? Socks or something silly?
black friday, prime day, cyber monday | People get up very early for a blender. | The best deals are on things nobody was looking for.
on sale, half off, clearance | “Half off” makes anything look useful. | The last one left is the wrong size.
return policy, store credit | One click to buy, and nine to return. | The receipt is in the one pocket nobody checked.
tax refund | It's spent in the head long before it arrives. | Something sensible or something fun?
wrong size | Every brand has its own idea of medium. | Too big or too small?
fitting room, trying on clothes, trying on jeans, tried on clothes | The light in there is nobody's friend. | Two hooks, one tiny bench, and a lot of elbows.
my package, a package, the package, amazon package, parcel, care package | What's in it? I can't shake it from here. | The box is huge, and the thing in it is tiny. | They come in the five minutes when nobody's home.
out for delivery, delivery guy, delivery driver | “Between eight and six” isn't a time. | Dogs hear the van three streets away.
tracking number, tracking my package, track my package | People check it more often than the weather. | Packages see more of the country than most of us.
bubble wrap | One by one, or all at once? | The best toy that ever came free with a lamp.
amazon, amazon order | People order one thing and forget what by Thursday. | The box will be far too big.
ebay, facebook marketplace, craigslist, marketplace | “Is this still available?” And then silence. | Somebody out there wants exactly that lamp.
etsy | Somewhere, somebody makes exactly that by hand. | There's a crocheted version of everything on there.
gift, birthday present, christmas present, a present, presents | Shaking it first is half the fun. | The best ones are a little bit odd. | Homemade or bought? The homemade ones get kept.
gift wrap, wrapping paper, wrapping presents, wrapped presents, wrap presents, wrapping gifts, wrapped gifts | The paper's always an inch too short. | Round things are the real test.
gift idea, gift for | Something to use or something to laugh at? | The good idea comes the day after.
stocking stuffer, secret santa, white elephant | Small things, big opinions. | There's a candle in it, I bet.
postage stamp, postcard | Postcards get home later than the people who wrote them. | A tiny picture that can cross an ocean. I like that.
post office | One window open, nine people in line. | Everything gets a loud stamp there. It looks like fun.
envelope | Handwritten ones get opened first. | Licking them must taste awful. Does it?
vending machine | A snack hanging by one corner is a real drama. | It wants the dollar flat. Flatter. No, the other way.
piggy bank, coin jar | It rattles more when there's less in it. | What's it for? A good pig has a plan.
the store, at the store | In for one thing, out with four. | The one thing that was needed is sold out.
`;
