namespace Playhouse.Games.Cooking;

/// <summary>The numbers by which guests, dishes, tastes and vessels are known. A taste has one number in whatever dish it is.</summary>
internal enum CafeId
{
    Fox,
    Raccoon,
    Hippo,
    Rabbit,

    Juice,
    Soup,
    IceCream,
    Pancakes,

    Banana,
    Strawberry,
    Blueberry,
    Kiwi,
    Lemon,
    Watermelon,
    Grapes,
    Pineapple,

    Carrot,
    Corn,
    Broccoli,
    Peas,
    Tomato,
    Onion,
    Chilli,
    Mushroom,

    Vanilla,
    Chocolate,
    Honey,
    Sprinkles,

    Boot,

    Blender,
    Pot,
}
