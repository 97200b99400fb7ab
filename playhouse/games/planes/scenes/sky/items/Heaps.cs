/*
 * Builds heaps whose pieces are parts of a single drawing. Blocks and stones go through Scattering
 * and MakeHeap, which give each numbered part a solid collider and a body, and their items switch
 * physics on. Bubbles have no bodies: some get triggers of their own, and their item changes
 * opacity instead. SkyThing gives each heap the one large trigger and the answer to hits.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Games.Planes.SkyClipBuilder;

namespace Playhouse.Games.Planes;

/// <summary>What falls apart when the plane comes into it, and comes together again.</summary>
internal static class Heaps
{
    /// <summary>
    /// The prefix and the count must match the drawing, which needs parts "block-1" to "block-6".
    /// </summary>
    public static SpawnItem Blocks => Scattering("toy-blocks", "block-", 6, BlockMoves, "blocks-clatter");

    public static SpawnItem Stones => Scattering("space-stones", "stone-", 6, StoneMoves, "stones-bonk");

    /// <summary>A heap of bubbles. Those with a face only give way.</summary>
    public static SpawnItem Bubbles => new(new Template("bubble-heap", MakeBubbles), SpawnItemType.PHYSICS)
    {
        changeOpacity = true,
        backStateDelay = 2,
        backStateTime = 0.8f,
    };

    private static AnimatorMachine BlockMoves { get; } = ReactingToHits(Rest(3, Blinks(1.7f)), new Clip("startled", 0.7f, Blinks(0.1f)));

    /// <summary>
    /// On a hit the eyes stay awake until 3.8 of the clip's 4 seconds, so they are back to normal
    /// before the heap rests again.
    /// </summary>
    private static AnimatorMachine StoneMoves { get; } = ReactingToHits(
        Rest(4, Blinks(0.1f)), new Clip("awake", 4, Clip.Show("eyes", (0, "awake"), (3.8f, null))));

    /// <summary>
    /// The bubbles that are squeezed here, 1, 5 and 7, are those that get no trigger of their own
    /// in MakeBubbles. The last starts at 0.2 and is done 0.56 later, at 0.76, within the clip's
    /// second.
    /// </summary>
    private static AnimatorMachine BubbleMoves { get; } = ReactingToHits(
        Rest(4, Bobs(4, 0.1f), Sways("bubble-*", 4, 6), Blinks(2.1f)),
        new Clip("pops", 1, Squeezes("bubble-1"), Squeezes("bubble-5", 0.1f), Squeezes("bubble-7", 0.2f)));

    private static SpawnItem Scattering(string drawing, string part, int count, AnimatorMachine machine, string sound) =>
        new(new Template(drawing, () => MakeHeap(drawing, part, count, machine, sound)), SpawnItemType.PHYSICS)
        {
            enablePhysics = true,
            backStateDelay = 1.8f,
            backStateTime = 1,
        };

    private static SceneObject MakeHeap(string drawing, string part, int count, AnimatorMachine machine, string sound)
    {
        var heap = SkyThing.Make(drawing, (3, 2.8f), machine);
        heap.AnswersHits(HeroAnimationType.Clash, sound);
        var figure = heap.GetBelow<Figure>(Search.All)!;
        // Counts from 1 up to and including count, as the parts are numbered: with 6, the last is
        // "block-6".
        for (var i = 1; i <= count; i++)
        {
            var piece = figure.Part(part + i);
            // Solid, so that the pieces can be pushed. A piece 1 unit high gets a radius of 0.42,
            // so two that are drawn edge to edge keep a gap of 0.16.
            piece.Add(new CircleCollider { Radius = RadiusOf(piece), Bounciness = 0.5f });
            // Light and without gravity, so the pieces drift apart when knocked and do not drop
            // out of the sky; drag slows them.
            piece.Add(new Body { GravityFactor = 0, Mass = 0.3f, Drag = 1.2f, AngularDrag = 0.8f });
        }
        return heap;
    }

    private static SceneObject MakeBubbles()
    {
        var heap = SkyThing.Make("bubble-heap", (3, 2.8f), BubbleMoves);
        heap.AnswersHits(HeroAnimationType.Laugh, "bubbles-burst");
        var figure = heap.GetBelow<Figure>(Search.All)!;
        // Bubbles 1, 5 and 7 are left out here; the clip "pops" moves them instead. Keep this list
        // and that clip in step.
        foreach (var bubble in (string[])["bubble-2", "bubble-3", "bubble-4", "bubble-6"])
        {
            var piece = figure.Part(bubble);
            piece.Add(new CircleCollider { Radius = RadiusOf(piece), IsTrigger = true });
            // The bubbles beside it must not burst it.
            piece.Layer = Layers.SkyLife;
        }
        return heap;
    }

    /// <summary>Somewhat smaller than it is drawn: pieces that touched each other would push themselves apart.</summary>
    private static float RadiusOf(SceneObject piece) => piece.GetBelow<SpriteRenderer>(Search.All)!.Sprite!.Shape.Height * 0.42f;
}
