using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The hand and the voice that lead a child through a flight.</summary>
internal static class FlightHintFactory
{
    /// <param name="flyAgain">What most children want after a flight.</param>
    /// <returns>Has the hint beside it.</returns>
    public static FlightVoice AddTo(SceneObject root, Button flyAgain)
    {
        var voice = new FlightVoice { _narrator = root.AddNarrator("planes-flight", (SpeechType.IntroductionStart, ["say-take-off"])) };
        root.GetBelow<Vehicles.Photograph>(Search.All)!._onShowEvent.Add(voice.Praise);
        root.Add("Guides", voice, new FlightHint
        {
            _hand = root.AddHand(),
            _press = root.Add(PressRings.Make(default)),
            _flyAgain = flyAgain,
        });
        return voice;
    }
}
