/*
 * Builds one row object whose trigger zone reaches from 34 units before the first cone to the last
 * one. Each cone gets an idle emitter above its mouth, and a ConesFirework on the row is handed
 * all four together with one shared sound. Start delays that grow from cone to cone let the bursts
 * run along the row.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>
/// Four traffic cones behind the lane that spray stars when the car comes. The first stands on the origin; the road stays level
/// below them.
/// </summary>
internal static class Cones
{
    public const float Length = 24;

    /// <summary>
    /// ConesFirework takes four emitters by name: with a smaller count sparks[3] would throw, and a
    /// fifth emitter would never be handed over.
    /// </summary>
    private const int Count = 4;
    /// <summary>
    /// Four cones have three gaps: 24 / 3 = 8, so they stand at 0, 8, 16 and 24.
    /// </summary>
    private const float Gap = Length / (Count - 1);
    private const float Notices = 34;

    // Behind the lane.
    private const float Foot = 0.8f;
    private const float Mouth = Foot + 2.3f;

    public static SceneObject Make()
    {
        var row = new SceneObject("Cones", CarTriggerZone.Between(-Notices, Length));
        var sparks = new ParticleEmitter[Count];
        for (var i = 0; i < Count; i++)
        {
            row.Add(RoadScenery.Picture("cone", (i * Gap, Foot), RoadSortingOrders.OnRoad));
            // The sparks hang on the row, because the cone's own object is scaled by 3. The delays
            // are 0, 0.12, 0.24 and 0.36.
            row.Add("Sparks", at: (i * Gap, Mouth), sparks[i] = Sparks(delay: i * 0.12f));
        }
        var bang = row.Add(new SoundSource { Clip = Content.Sound("cars/cone-burst") });
        row.Add(new ConesFirework
        {
            ConeFirework = sparks[0],
            ConeFirework1 = sparks[1],
            ConeFirework2 = sparks[2],
            ConeFirework3 = sparks[3],
            ConeSound = bang,
        });
        return row;
    }

    private static ParticleEmitter Sparks(float delay) => new()
    {
        Sprites = [Content.Art("little-star")],
        Order = RoadSortingOrders.OnRoad,
        PlayOnEnable = false,
        Loops = false,
        StartDelay = delay,
        Duration = 1.4f,
        Rate = 32,
        Shape = new ConeShape { Opening = 36 },
        Life = (0.9f, 1.4f),
        Speed = (20, 32),
        Size = (2.5f, 4.5f),
        Spin = (-240, 240),
        Force = (0, -30),
        StartColor = Bursts.RandomPartyColors,
        SizeOverLife = Curve.Through((0, 0.25f), (0.25f, 1), (0.7f, 1), (1, 0)),
    };
}
