using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Garage;

/// <summary>Builds the help that a child gets in a garage.</summary>
internal static class GarageHintFactory
{
    /// <summary>The voice that says what can be done in each department, and the hand that shows it.</summary>
    /// <param name="narrator">The voice's key: how often a line was heard is stored under it.</param>
    /// <param name="lines">The key of what is said in each department.</param>
    public static void AddGarageHints(this SceneObject root, GarageNavigation navigation, GarageHint hint, string narrator, string[] lines)
    {
        root.Add("Voice", new GarageVoice { _narrator = root.AddNarrator(narrator), _navigation = navigation, _lines = lines });
        hint._hand = root.AddHand();
        hint._handFromSide = root.AddHand(angle: 60);
        hint._navigation = navigation;
        root.Add("Hint", hint);
    }
}
