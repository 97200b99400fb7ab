/*
 * Composes the picture on each game's card from a backdrop, a focus, a zoom and a list of
 * drawings. Every property builds a new CardPicture, with a new game object, each time it is read.
 * The order of the actors is the order of drawing, and a story from CardStories finds them by
 * their drawings' names, so a renamed drawing must be renamed there too. Homes and Party set no
 * story and keep the still default, so their movement comes from the clips of the single actors.
 */
namespace Playhouse.Games.AnimalMixing;

/// <summary>What the card of each game shows.</summary>
internal static class CardPictures
{
    private static Clip Idle => Movements.Idle;

    /// <summary>
    /// Both creatures stand on the same spot, legs behind bodies behind heads. The story keeps one
    /// of each pair shrunk to nothing, apart from a brief overlap as they change.
    /// </summary>
    public static CardPicture Creatures => new(new CreaturesGame(), "orange", "mix-savanna", Focus: (0.1f, -0.7f), Zoom: 0.6f,
        new("mix-octopus-legs", 0.1f, -3, Life: Idle),
        new("mix-frog-legs", 0.1f, -3.05f, Life: Idle),
        new("mix-zebra-body", 0.1f, -0.75f, Life: Idle),
        new("mix-ladybird-body", 0.1f, -0.75f, Life: Idle),
        new("mix-lion-head", 0.1f, 1.8f, Life: Idle),
        new("mix-elephant-head", 0.1f, 1.6f, Life: Idle))
    { Story = CardStories.Mixing };

    public static CardPicture Homes => new(new HomesGame(), "mint", "home-backdrop", Focus: (0, -0.1f), Zoom: 0.5f,
        new("home-bird", -1.9f, 3.45f, 1.3f, Movements.Fly),
        new("home-butterfly", 1.7f, 3.5f, 1.15f, Movements.Fly),
        new("home-rabbit", -2, 0.2f, 1.2f, Idle),
        new("home-fox", 1.9f, 0.15f, 1.25f, Idle),
        new("home-fish", -1.9f, -3.5f, 1.35f, Movements.Swim),
        new("home-octopus", 2, -3.45f, 1.25f, Movements.Swim));

    public static CardPicture Party => new(new PartyGame(), "pink", "party-garden", Focus: (-1.6f, -0.1f), Zoom: 0.5f,
        Bear(0.6f, -3.3f, 0.92f), Bear(-2.6f, -3.9f, 0.64f), Bear(-4.7f, -4.4f, 0.42f), new("party-cake", 1.2f, -3.85f, 0.85f));

    /// <summary>
    /// The two halves of the basket share one place, with the vegetables listed between them, so
    /// the carrot hops up from behind the front half.
    /// </summary>
    public static CardPicture Pantry => new(new PantryGame(), "violet", "pantry-room", Focus: (0, -0.1f), Zoom: 0.5f,
        new("pantry-wardrobe", 2.15f, -3.3f, 0.74f),
        new("pantry-shirt", 1.32f, 0.84f, 0.72f, Movements.Swing),
        new("pantry-dress", 2.99f, 0.7f, 0.72f),
        new("pantry-dungarees", 1.32f, -1.42f, 0.74f),
        new("pantry-hat", 2.96f, -1.42f, 0.68f),
        new("pantry-rabbit", -2.3f, -2.7f, 0.95f, Idle),
        new("pantry-basket-back", -2.05f, -3.6f, 0.66f),
        new("pantry-broccoli", -3.2f, -2.85f, 0.7f),
        new("pantry-tomato", -1.95f, -3.05f, 0.6f),
        new("pantry-carrot", -0.85f, -2.8f, 0.75f),
        new("pantry-basket-front", -2.05f, -3.6f, 0.66f))
    { Story = CardStories.Tidying };

    /// <summary>
    /// Focus times zoom moves the view 2.5 units to the left, so the sailboat at 5.9 lands at 0.45,
    /// near the middle of the card. The wave comes last to cover the foot of the boat.
    /// </summary>
    public static CardPicture Harbour => new(new HarbourGame(), "sun", "harbour-backdrop", Focus: (5, 0), Zoom: 0.5f,
        new("harbour-plane", 3.6f, 3.1f, 1.45f, Movements.Float),
        new("harbour-sailboat", 5.9f, -2.1f, 1.45f, Idle),
        new("harbour-wave", 5.9f, -3.72f, 1.45f))
    { Story = CardStories.Sailing };

    /// <summary>
    /// The two shadows lie exactly where the right arm and the left leg belong, and behind them, so
    /// they show only while the story holds those pieces away.
    /// </summary>
    public static CardPicture Robot => new(new RobotGame(), "red", "robot-workshop", Focus: (0, -0.75f), Zoom: 0.69f,
        new Actor("robot-arm-right-shadow", 2.37f, -1.43f) { Tint = Color.Parse("#7fa3cf") },
        new Actor("robot-leg-left-shadow", -1.03f, -2.97f) { Tint = Color.Parse("#7fa3cf") },
        new("robot-leg-left", -1.03f, -2.97f),
        new("robot-leg-right", 1.03f, -2.97f),
        new("robot-arm-left", -2.37f, -1.43f),
        new("robot-arm-right", 2.37f, -1.43f),
        new("robot-body", 0, -1.04f),
        new("robot-head", 0, 1.73f))
    { Story = CardStories.Building };

    public static CardPicture Bedtime => new(new BedtimeGame(), "sun", "night-room", Focus: (0.3f, -0.75f), Zoom: 0.6f,
        new("night-lamp", 4.7f, -1.1f),
        new("night-bed", -1, -5),
        new("night-zzz", 1, 1.1f, 1.3f))
    { Story = CardStories.Dozing };

    private static Actor Bear(float x, float y, float size) => new("party-bear", x, y, size, Idle)
    {
        Wears = [("hat", new("party-hat", 0, 1.14f)), ("bow", new("party-bow", 0, 0))],
    };
}
