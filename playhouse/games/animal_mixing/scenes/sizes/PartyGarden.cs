/*
 * Dresses the scene with a backdrop, clouds and bunting, and gives the sun, bird, butterfly and
 * lanterns one clip for a touch and a gentler one for idling. The clips start and end in the rest
 * pose, so one can follow another without a jump. AddGarden is the only way in; Swing and Flutter
 * build both clips of a pair from one shape with different strengths.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The garden around the bears, where sun, bird, butterfly and lanterns answer a touch.</summary>
internal static class PartyGarden
{
    private static readonly Clip _beam = new("beam", 1,
        Scale(Middle, (0, 1), (0.15f, 1.25f), (0.45f, 0.96f), (0.7f, 1.06f), (1, 1)),
        Turn(Middle, (0, 0), (0.25f, 14), (0.6f, -9), (1, 0)));
    private static readonly Clip _doze = new("doze", 3,
        Turn(Middle, (0, 0), (0.9f, 6), (2.1f, -6), (3, 0)),
        Scale(Middle, (0, 1), (1.5f, 1.06f), (3, 1)));
    private static readonly Clip _hop = new("hop", 0.7f,
        Lift(Whole, Key.Corner(0, 0), (0.17f, 0.45f), Key.Corner(0.34f, 0), (0.48f, 0.25f), Key.Corner(0.62f, 0)));
    private static readonly Clip _peck = new("peck", 0.7f, Turn(Whole, (0, 0), (0.15f, -22), (0.3f, -4), (0.45f, -22), (0.7f, 0)));

    public static void AddGarden(this SceneObject root)
    {
        var garden = root.AddBackdrop("party-garden");
        garden.Part("sun").WithTouchReaction(_beam, "sparkle", idle: _doze);
        garden.Part("bird").WithTouchReaction(_hop, "party-chirp", idle: _peck);
        garden.Part("butterfly").WithTouchReaction(Flutter(reach: 1.1f, seconds: 2), "swish", idle: Flutter(reach: 0.4f, seconds: 3));
        root.AddClouds(("party-cloud-a", -0.6f, 4.5f), ("party-cloud-b", -11, 4.1f), ("party-cloud-b", 11, 4.7f));

        var bunting = root.Add(Content.Figure("party-bunting"), at: (-9.6f, 5.4f)).Get<Figure>()!;
        foreach (var name in (string[])["lantern-1", "lantern-2", "lantern-3"])
            AddLantern(bunting.Part(name));
    }

    // Only as a part of something else does a clip turn it about the point where it hangs.
    private static void AddLantern(SceneObject lantern)
    {
        // The hook takes the lantern's position and parent, so it must be made before the lantern
        // is moved onto it.
        var hook = lantern.Parent!.Add("Hook", at: lantern.Transform.LocalPosition);
        lantern.SetParent(hook, Keep.World);
        hook.WithTouchReaction(Swing(angle: 26), "party-tinkle", idle: Swing(angle: 6));
    }

    /// <summary>
    /// Each swing is a quarter of the angle weaker: 26 gives 26, -19.5, 13, -6.5 and 0. The pattern
    /// "lantern*" lets one clip fit every lantern under its hook.
    /// </summary>
    private static Clip Swing(float angle) =>
        new("swing", 2.6f,
            Turn("lantern*", (0, 0), (0.25f, angle), (0.8f, -0.75f * angle), (1.35f, 0.5f * angle), (1.9f, -0.25f * angle), (2.6f, 0)));

    /// <summary>
    /// Flies a small loop up and back. The wings get 17 keys, which make 16 steps or eight beats,
    /// so both first and last key are even and leave them open. Over 2 seconds a key falls every
    /// 0.125.
    /// </summary>
    private static Clip Flutter(float reach, float seconds) => new("flutter", seconds,
        Move(Middle, (0, 0, 0), (seconds * 0.25f, reach * 0.6f, reach * 0.6f), (seconds * 0.5f, 0, reach),
            (seconds * 0.75f, -reach * 0.4f, reach * 0.5f), (seconds, 0, 0)),
        Scale("wings", [.. Enumerable.Range(0, 17).Select(beat => new Key(seconds * beat / 16, beat % 2 == 0 ? 1 : 0.35f, 1))]));
}
