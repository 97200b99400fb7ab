using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>Lets the hand come to a child who rests, and go at the next touch.</summary>
internal static class IdleHintFactory
{
    private const float RestSeconds = 5;

    /// <summary>For the hints that the rooms' tutorials give.</summary>
    public static DressingTutorialVisualization AddHintHand(this SceneObject room) =>
        room.Add("Hint hand").Add(new DressingTutorialVisualization { _hand = room.AddHand() });

    /// <param name="hints">Knows which one is due.</param>
    /// <returns>What tells that the child rests, for all else that is to happen then.</returns>
    public static PlayerActivity AddRestHints(this SceneObject room, IDressingTutorialContainer hints)
    {
        var rest = room.Add("Rest");
        // A long rest is announced again and again, but the hand goes on by itself.
        var isFree = rest.Add(new DefaultFilter());
        var hint = rest.Add(new ActivatedDressingTutorial { _dressingTutorialContainer = hints, _filterBehaviour = isFree });
        var activity = rest.Add(new PlayerActivity { _longInactivityDuration = RestSeconds });
        activity._longInactivityOccured.Add(() =>
        {
            hint.TryShowActivatedTutorial();
            isFree.SetState(false);
        });
        activity._activityOccured.Add(() =>
        {
            hint.HideActivatedTutorial();
            isFree.SetState(true);
        });
        return activity;
    }
}
