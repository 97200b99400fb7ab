/*
 * Describes one mixing game as data: which animals belong to the sky, the meadow and the lake,
 * where their places are, and how they live and greet. MixingGame.Build reads these properties and
 * makes the stacks, shadows, drop zones and sounds from them. An animal with a Lane gets a shuttle
 * that carries it to and fro, while the meadow animals have a Spot instead and are the ones handed
 * to the PlaceChooser. The animal arrays are static and shared, so they are to be treated as
 * constant.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;
using static Playhouse.Games.AnimalMixing.DragController;
using static Playhouse.Games.AnimalMixing.DragController.SideAnimal;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Whole animals look for their homes: the sky, the meadow and the lake. Those that fly or swim then go to and fro.</summary>
internal sealed class HomesGame() : MixingGame("Homes")
{
    /// <summary>
    /// Scale of an animal while a bubble offers it. MixingGame divides it by the animal's Size, as
    /// the picture is already scaled by that: a traveler gets 0.88 / 0.8 = 1.1, and 0.8 * 1.1 is
    /// 0.88 again.
    /// </summary>
    private const float InBubble = 0.88f;

    /// <summary>Scale of the travelers: two lanes lie above each other in the sky, and two in the lake.</summary>
    private const float TravelerSize = 0.8f;

    // The lanes end before the bubbles, and those in the sky before the home button.
    private static readonly Animal[] _sky =
    [
        Traveler("bee", Up, (-2.8f, 4.4f), new(-6.2f, -2, Speed: -0.9f), HomeAnimations.Buzzing, HomeAnimations.Bee),
        Traveler("bird", Up, (1.4f, 4.4f), new(0.5f, 4.9f, Speed: 1.1f), Movements.Fly, HomeAnimations.Bird)
            with { Colors = ["#3fa7d6", Dyes.Violet, Dyes.Mint, Dyes.Pink] },
        Traveler("parrot", Up, (-5.2f, 2.35f), new(-6.2f, -2.1f, Speed: 1), Movements.Fly, HomeAnimations.Bird)
            with { Colors = ["#f2564e", Dyes.Violet, Dyes.Orange, Dyes.Pink] },
        Traveler("butterfly", Up, (3.6f, 2.45f), new(0.3f, 4.9f, Speed: -0.7f, IsFrontal: true),
            HomeAnimations.Fluttering, Movements.Spin)
            with { Colors = ["#b07fe8 #ff8fb4", $"{Dyes.Sky} {Dyes.Sun}", $"{Dyes.Orange} {Dyes.Red}", $"{Dyes.Mint} {Dyes.Violet}"] },
    ];

    /// <summary>
    /// The places differ only slightly in At, which evens out the heights of the drawings, and Spot
    /// spreads them from left to right. Without Colors they aren't given to the ColorDealer.
    /// </summary>
    private static readonly Animal[] _meadow =
    [
        new("home-rabbit", Middle, (0, 0.07f), InBubble, Movements.Idle, Movements.Hop) { Spot = (-6.8f, 0) },
        new("home-hedgehog", Middle, (0, -0.29f), InBubble, Movements.Idle, Movements.Sneeze) { Spot = (-3.3f, 0) },
        new("home-fox", Middle, (0, -0.02f), InBubble, Movements.Idle, HomeAnimations.Fox) { Spot = (0.2f, 0) },
        new("home-pig", Middle, (0, -0.22f), InBubble, Movements.Idle, Movements.Laugh) { Spot = (3.7f, 0) },
    ];

    /// <summary>
    /// The whale has the upper lane to itself. The other three share the lower one, so their
    /// stretches must not meet: -8.3 to -5.6, -3.3 to 1, and 2.9 to 5.3. Only the whale has a Wave,
    /// which makes its shuttle travel as on water.
    /// </summary>
    private static readonly Animal[] _lake =
    [
        Traveler("whale", Down, (1.6f, -2.05f), new(-8, 4.8f, Speed: -0.9f), HomeAnimations.Spouting, HomeAnimations.Whale)
            with { Wave = (0, -0.95f), Colors = ["#7481e0", Dyes.Mint, "#c58be0", "#6aa9e8"] },
        Traveler("octopus", Down, (-6.2f, -4.35f), new(-8.3f, -5.6f, Speed: -0.5f, IsFrontal: true),
            Movements.Swim, HomeAnimations.Octopus)
            with { Colors = ["#ff7f62", Dyes.Violet, Dyes.Pink, Dyes.Sun] },
        Traveler("fish", Down, (-2.2f, -4.35f), new(-3.3f, 1, Speed: 0.9f), Movements.Swim, Movements.Spin)
            with { Colors = ["#ff9fb6 #a98be0", $"{Dyes.Sun} {Dyes.Orange}", $"{Dyes.Mint} {Dyes.Sun}", $"{Dyes.Orange} {Dyes.Red}"] },
        Traveler("seahorse", Down, (3.8f, -4.4f), new(2.9f, 5.3f, Speed: 0.45f), Movements.Swim, HomeAnimations.Seahorse)
            with { Colors = ["#ffcf40 #ff8a5c", $"{Dyes.Pink} {Dyes.Violet}", $"{Dyes.Mint} {Dyes.Sun}", $"{Dyes.Orange} {Dyes.Red}"] },
    ];

    public override string Folder => "homes";

    /// <summary>
    /// One group for each side, so a finished side rejoices by itself. The order also sets the
    /// finale: the sky jumps after 0.6 seconds, the meadow after 0.75 and the lake after 0.9.
    /// </summary>
    protected override (Vector2 At, Animal[] Animals)[] Groups => [(Vector2.Zero, _sky), (Vector2.Zero, _meadow), (Vector2.Zero, _lake)];

    /// <summary>
    /// MixingGame passes the zones to the ColliderSwitcher in this order, with the side only in
    /// their names, so keep the order when changing the heights.
    /// </summary>
    protected override (SideAnimal Side, float Bottom, float Top)[] Bands => [(Up, 1.4f, 6), (Middle, -2, 1.8f), (Down, -6, -1.1f)];

    protected override (SpeechType Type, string[] Clips)[] Lines => [(SpeechType.IntroductionStart, ["say-home-start"])];

    protected override string Tune => "home-tune";

    /// <summary>
    /// Build calls this before it adds anything else to the root. Part names must match those in
    /// the backdrop's drawing.
    /// </summary>
    protected override void AddScenery(SceneObject root)
    {
        var lakeside = root.AddBackdrop("home-backdrop");
        lakeside.Part("sun").WithTouchReaction(Movements.Spin, "sparkle", idle: MixingSceneryAnimations.Beam);
        lakeside.Part("reeds").WithTouchReaction(Movements.Wobble, "swish", idle: MixingSceneryAnimations.Breeze);
        lakeside.Part("seaweed-left").WithTouchReaction(Movements.Wobble, "bubble", idle: MixingSceneryAnimations.Breeze);
        lakeside.Part("seaweed-right").WithTouchReaction(Movements.Wobble, "bubble", idle: MixingSceneryAnimations.Breeze);
        lakeside.Part("shell").WithTouchReaction(Movements.Bounce, "pop-small");
        root.AddClouds(("home-cloud-a", -4.4f, 4.4f), ("home-cloud-b", 1.6f, 3.7f));
    }

    protected override (Color Faint, Color Plain) ShadowColors(SideAnimal side) => side switch
    {
        Up => (Color.Parse("#9cc6dc"), Color.Parse("#5f97b8")),
        Middle => (Color.Parse("#86bd68"), Color.Parse("#4c8a5c")),
        _ => (Color.Parse("#4c9fcc"), Color.Parse("#2c6f9e")),
    };

    /// <summary>
    /// The lanes in the sky are only about 2 units apart, so travelers hop 0.12 and then 0.15,
    /// while the meadow animals reach 0.4 and then 0.5.
    /// </summary>
    protected override Clip Joy(SideAnimal side) => HomeAnimations.Joy(height: side == Middle ? 0.5f : 0.15f);

    private static Animal Traveler(string name, SideAnimal side, Vector2 at, Lane lane, Clip living, Clip greeting) =>
        new($"home-{name}", side, at, InBubble, living, greeting) { Size = TravelerSize, Lane = lane };
}
