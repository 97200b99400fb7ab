/*
 * Sets up the mixing game in which heads, bodies and legs are exchanged among four creatures. The
 * tables of parts are joined by index into one group for each pedestal, and Part works out where
 * each drawing sits from its pivot. MixingGame takes the groups, bands, scenery, colors and joy
 * clips from the overrides here. Arrange adds the dealer, which works on the finished groups.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;
using static Playhouse.Games.AnimalMixing.DragController;
using static Playhouse.Games.AnimalMixing.DragController.SideAnimal;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Four funny creatures on the savanna, each with the head of one animal, the body of a second and the legs of a third.</summary>
internal sealed class CreaturesGame() : MixingGame("Creatures")
{
    /// <summary>Scale of the drawings. Any part has room beside any neighbor, with arms and ears spread.</summary>
    private const float Size = 0.88f;

    /// <summary>The height of the collars, where the origin of every part's drawing lies.</summary>
    private const float Collar = -0.53f;

    /// <summary>Bodies sit this much deeper than they are drawn, so that the roundest still covers the widest hips.</summary>
    private const float Sunk = 0.16f;

    /// <summary>
    /// Middles of the creatures, 3.9 apart. Groups uses each index for all three tables of parts,
    /// so none of them may be shorter than this one.
    /// </summary>
    private static readonly float[] _pedestals = [-7.5f, -3.6f, 0.3f, 4.2f];

    /// <summary>
    /// The order matters: the first head, body and legs make the first group, here lion, penguin
    /// and frog at x -7.5.
    /// </summary>
    private static readonly Animal[] _heads =
    [
        Part("lion-head", Up, pivot: (0, 1.8f), bubbleScale: 0.78f, CreatureAnimations.Lion),
        Part("elephant-head", Up, pivot: (0, 1.6f), bubbleScale: 0.66f, CreatureAnimations.Elephant),
        Part("giraffe-head", Up, pivot: (0, 1.8f), bubbleScale: 0.7f, CreatureAnimations.Giraffe),
        Part("cow-head", Up, pivot: (0, 1.55f), bubbleScale: 0.7f, CreatureAnimations.Cow),
    ];

    /// <summary>
    /// Part lowers these by Sunk before scaling: (-0.75 - 0.16) * 0.88 puts them about 0.8 below
    /// the collar. Heads are lowered as well, so they keep their seat on the bodies, while legs
    /// stay where they are.
    /// </summary>
    private static readonly Animal[] _bodies =
    [
        Part("penguin-body", Middle, pivot: (0, -0.75f), bubbleScale: 0.7f, CreatureAnimations.Penguin),
        Part("ladybird-body", Middle, pivot: (0, -0.75f), bubbleScale: 0.7f, CreatureAnimations.Ladybird),
        Part("sheep-body", Middle, pivot: (0, -0.75f), bubbleScale: 0.7f, CreatureAnimations.Sheep),
        Part("zebra-body", Middle, pivot: (0, -0.75f), bubbleScale: 0.7f, CreatureAnimations.Zebra),
    ];

    /// <summary>
    /// The pivots lie about 3 below the collar, near the feet, so that stretching the legs moves
    /// the hips and not the ground. Those off the middle have an x as well.
    /// </summary>
    private static readonly Animal[] _legs =
    [
        Part("frog-legs", Down, pivot: (0, -3.05f), bubbleScale: 0.66f, CreatureAnimations.Frog),
        Part("flamingo-legs", Down, pivot: (0.35f, -3.05f), bubbleScale: 0.74f, CreatureAnimations.Flamingo),
        Part("octopus-legs", Down, pivot: (0, -3), bubbleScale: 0.7f, CreatureAnimations.Octopus),
        Part("crocodile-legs", Down, pivot: (0.4f, -3.05f), bubbleScale: 0.66f, CreatureAnimations.Crocodile),
    ];

    public override string Folder => "mixing";

    protected override (Vector2 At, Animal[] Animals)[] Groups =>
        [.. _pedestals.Select((x, i) => (new Vector2(x, Collar), (Animal[])[_heads[i], _bodies[i], _legs[i]]))];

    /// <summary>
    /// Neighboring bands overlap, by 1.3 around the collar and by 0.9 around the hips, so a height
    /// of 0 belongs to both heads and bodies.
    /// </summary>
    protected override (SideAnimal Side, float Bottom, float Top)[] Bands => [(Up, -0.9f, 6), (Middle, -2.8f, 0.4f), (Down, -6, -1.9f)];

    protected override (SpeechType Type, string[] Clips)[] Lines => [(SpeechType.IntroductionStart, ["say-mix-start"])];

    protected override string Tune => "mix-tune";

    protected override void AddScenery(SceneObject root)
    {
        // The names must match parts of the backdrop's drawing. Each part idles by itself until a
        // touch sets off its answer.
        var savanna = root.AddBackdrop("mix-savanna");
        savanna.Part("sun").WithTouchReaction(Movements.Spin, "sparkle", idle: MixingSceneryAnimations.Beam);
        savanna.Part("butterfly").WithTouchReaction(Movements.Spin, "swish", idle: MixingSceneryAnimations.Flutter);
        savanna.Part("flower").WithTouchReaction(Movements.Wobble, "boing", idle: MixingSceneryAnimations.Breeze);
        root.AddClouds(("mix-cloud-a", -5.1f, 4.4f), ("mix-cloud-b", 3.3f, 4.25f));
    }

    /// <summary>
    /// The same for all sides, so a shadow's color doesn't tell heads, bodies and legs apart.
    /// </summary>
    protected override (Color Faint, Color Plain) ShadowColors(SideAnimal side) => (Color.Parse("#ada3cb"), Color.Parse("#6f6199"));

    protected override void Arrange(AnimalsSceneController game, AnimalGroup[] groups, PlaceChooser chooser)
    {
        // The dealer must hold the groups before the preview begins, since that is when it deals.
        // Each choice in the chooser is then reported to it.
        var dealer = game.SceneObject.Add(new CreatureDealer { _creatures = groups });
        game.PreviewBegun.Add(dealer.Deal);
        chooser._chosen.Add(dealer.Remember);
    }

    /// <summary>
    /// Heads and bodies share one clip, so no seam opens between them; the legs need their own,
    /// because they stretch.
    /// </summary>
    protected override Clip Joy(SideAnimal side) => side == Down ? CreatureAnimations.LegsJoy : CreatureAnimations.UpperJoy;

    /// <param name="pivot">Pivot of the drawing, counted from the collar.</param>
    private static Animal Part(string name, SideAnimal side, Vector2 pivot, float bubbleScale, Clip greeting) => side == Down
        ? new($"mix-{name}", side, pivot * Size, bubbleScale, CreatureAnimations.Standing, greeting) { Size = Size }
        : new($"mix-{name}", side, (pivot - (0, Sunk)) * Size, bubbleScale, Movements.Idle, greeting) { Size = Size };
}
