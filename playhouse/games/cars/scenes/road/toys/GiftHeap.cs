/*
 * Piles up five presents, each of which has its own trigger zone, confetti and bang. `Make` goes
 * through `_gifts`, and `Confetti` builds a fresh emitter for every one. `GiftExploding` is given
 * the emitter and the sound that belong to its present.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>A heap of presents on the road that burst into confetti ahead of the car. Its middle is at its origin.</summary>
internal static class GiftHeap
{
    // The confetti flies about the car, however quick that is.
    private const float Notices = 12;

    /// <summary>
    /// Three below and two above, which rest over the gaps: -1.7 is midway between -3.4 and 0.
    /// </summary>
    private static readonly (string Drawing, Vector3 At)[] _gifts =
    [
        ("gift-a", (-3.4f, 0)), ("gift-b", (0, 0)), ("gift-c", (3.1f, 0)), ("gift-c", (-1.7f, 2.7f)), ("gift-a", (1.6f, 2.6f)),
    ];

    public static SceneObject Make()
    {
        var heap = new SceneObject("Gifts");
        heap.Transform.LocalPosition = (0, -0.4f);
        foreach (var (drawing, at) in _gifts)
        {
            // The zones move with the presents, so the bursts run through the heap: the zone of
            // the one at -3.4 begins at -15.4, that of the one at 3.1 at -8.9.
            var (confetti, bang) = (Confetti(), new SoundSource { Clip = Content.Sound("cars/gift-burst"), Volume = 0.6f });
            // Emitter and sound sit beside the present, not on it, so they do not depend on its
            // object.
            heap.Add("Confetti", at + (0, 1.5f), confetti, bang);
            heap.Add("Gift", at, CarTriggerZone.Between(-Notices, 2), new GiftExploding { explode = confetti, soundFX = bang },
                RoadScenery.Picture($"cars/{drawing}", default, RoadSortingOrders.OnRoad));
        }
        return heap;
    }

    /// <summary>
    /// A burst has 16 pieces, which makes 80 for the heap. "confetti" is listed twice to outnumber
    /// the stars.
    /// </summary>
    private static ParticleEmitter Confetti() => new ParticleEmitter
    {
        Sprites = [Content.Art("confetti"), Content.Art("confetti"), Content.Art("little-star")],
        Order = RoadSortingOrders.BeforeCar,
        Shape = new ConeShape { Opening = 130, Angle = -25, Width = 2 },
        Life = (0.8f, 1.5f),
        Speed = (10, 26),
        Size = (2, 3.2f),
        Turn = (0, 360),
        Spin = (-400, 400),
        Force = (0, -26),
        StartColor = Bursts.RandomPartyColors,
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.7f, 1), (1, 0)] },
    }.BurstsOnce(16);
}
