using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Boats.SailorClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>How the sailor leaves his boat in the port, and how he is glad to be there until his photo is taken.</summary>
internal static class SailorFinishAnimations
{
    /// <summary>He is in the air from 0.3 to 1.7 seconds.</summary>
    public static Clip JumpToBoat { get; } = Act("jump-to-boat", 2,
    [
        Stretch(Whole, (0, 1), (0.25f, 0.78f), (0.5f, 1.16f), (1.5f, 1.04f), (1.7f, 0.8f), (2, 1)),
        Turn("arm-left", (0, -20), (0.25f, 20), (0.5f, -112), (1.5f, -92), (2, -40)), .. Reach("arm-left"),
        Turn("arm-right", (0, 20), (0.25f, -20), (0.5f, 112), (1.5f, 92), (2, 40)), .. Reach("arm-right"),
        Turn("leg-left", (0.3f, 0), (0.7f, -34), (1.3f, -20), (1.7f, 0)),
        Turn("leg-right", (0.3f, 0), (0.7f, 34), (1.3f, 20), (1.7f, 0)),
        Turn("tail", (0, 0), (0.5f, 30), (0.9f, -16), (1.3f, 20), (1.7f, 0)),
        .. Ears((0, 0), (0.5f, 40), (1.4f, -14), (1.8f, 0)),
        Lift("hat", (1, 0), (1.4f, 0.08f), (1.8f, 0)),
        Scale("mouth*", (0, 1.4f)),
        Mouth((0, "open")),
    ]);

    /// <summary>He throws his hat into the air and catches it.</summary>
    public static Clip ThrowsHat { get; } = Loop("throws-hat", 1.8f,
    [
        Lift(Whole, Key.Corner(0, 0), (0.25f, 0.1f), Key.Corner(0.5f, 0), (1.8f, 0)),
        Stretch(Whole, (0, 0.9f), (0.15f, 1.08f), (0.5f, 0.92f), (0.7f, 1), (1.5f, 1), (1.8f, 0.9f)),
        Lift("hat", (0.1f, 0), (0.75f, 0.5f), (1.4f, 0.02f), (1.5f, 0)),
        Turn("hat", (0.1f, 0), (1.4f, 360), (1.8f, 360)),
        Turn("head", (0, 0), (0.3f, 8), (1.2f, 8), (1.5f, 0)),
        Turn("arm-left", (0, -90), (0.2f, -124), (1.2f, -112), (1.4f, -120), (1.8f, -90)), .. Reach("arm-left"),
        Turn("arm-right", (0, 90), (0.2f, 124), (1.2f, 112), (1.4f, 120), (1.8f, 90)), .. Reach("arm-right"),
        Turn("tail", ToAndFro(1.8f, 3, -8, 10)),
        Gaze((0, 0, 0.5f), (0.3f, 0, 1.4f), (1.3f, 0, 1.2f), (1.6f, 0, 0.5f)),
        Scale("mouth*", (0, 1.5f)),
        Mouth((0, "open")),
    ]);

    /// <summary>He dances from one foot to the other, a paw on his hip and one in the air.</summary>
    public static Clip Dances { get; } = Loop("dances", 1.2f,
    [
        Turn(Whole, ToAndFro(1.2f, 1, 9, -9)),
        Lift(Whole, Key.Corner(0, 0), (0.3f, 0.05f), Key.Corner(0.6f, 0), (0.9f, 0.05f), Key.Corner(1.2f, 0)),
        Turn("head", ToAndFro(1.2f, 1, -10, 10)),
        Turn("leg-left", (0, -44), (0.3f, 0), (0.9f, 0), (1.2f, -44)),
        Turn("leg-right", (0, 0), (0.3f, 0), (0.6f, 44), (0.9f, 0), (1.2f, 0)),
        Turn("arm-left", ToAndFro(1.2f, 1, -118, -50)), .. Reach("arm-left"),
        Turn("arm-right", ToAndFro(1.2f, 1, 50, 118)), .. Reach("arm-right"),
        Turn("tail", ToAndFro(1.2f, 1, 14, -12)),
        Lids((0, "closed"), (0.3f, null), (0.6f, "closed"), (0.9f, null)),
        Scale("mouth*", (0, 1.3f)),
        Mouth((0, "open")),
    ]);
}
