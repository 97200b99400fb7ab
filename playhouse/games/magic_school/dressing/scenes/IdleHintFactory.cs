using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>Lets the hand come to a child who needs a hint.</summary>
internal static class IdleHintFactory
{
    /// <summary>For the hints that the rooms' tutorials give.</summary>
    public static DressingTutorialVisualization AddHintHand(this SceneObject room) =>
        room.Add("Hint hand").Add(new DressingTutorialVisualization { _hand = room.AddHand() });

    /// <param name="hints">Knows which one is due.</param>
    /// <param name="rings">The room's clothes.</param>
    public static void AddRoomHints(this SceneObject room, IDressingTutorialContainer hints, params ClothRing<DressingEvents>[] rings)
    {
        var due = new ActivatedDressingTutorial { _dressingTutorialContainer = hints, _filterBehaviour = room.Add(new DefaultFilter()) };
        room.Add("Room's hints", due, new RoomHints { _hint = due, _rings = rings });
    }
}
