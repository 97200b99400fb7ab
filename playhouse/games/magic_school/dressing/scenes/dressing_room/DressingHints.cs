/*
 * Wires up what happens when a child rests in the dressing room. Each ring gets a tutorial for its
 * cloths and the camera gets one too; PhotoHint chooses between them, and the room's hints ask it.
 * Apart from that, PlayerActivity begins the hero's idle reminder after a long rest and ends it at
 * the next activity. The tutorials share one hand and one filter.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>
/// For a child that rests: first the hand brings a cloth to the hero, or taps on the camera, then the hero gets bored.
/// </summary>
internal static class DressingHints
{
    private const float RestSeconds = 5;

    public static void AddTo(SceneObject room, DressingScroll[] rings)
    {
        var hints = room.Add("Hints");
        var finger = DressingTutorialVisualization.AddTo(room);
        var always = hints.Add(new DefaultFilter());
        var clothes = hints.Add(new DressingClothTutorialContainer());
        foreach (var ring in rings)
        {
            var tutorial = new DressingClothTutorial
            {
                _dressingTutorialVisualization = finger,
                _scroll = ring,
                _clothType = ring._objectsType,
                _filterBehaviour = always,
            };
            hints.Add($"{ring._objectsType}", tutorial);
            clothes._dressingTutorials.Add(tutorial);
        }

        // The tutorial takes a transform and not a point, so an empty object marks the shutter.
        var camera = hints.Add(new DressingTutorial
        {
            _dressingTutorialVisualization = finger,
            _showPosition = hints.Add("Shutter", at: PhotoCamera.Shutter).Transform,
            _filterBehaviour = always,
        });
        RoomHints.AddTo(room, hints.Add(new PhotoHint { _camera = camera, _clothes = clothes }), rings);

        var idleReminder = hints.Add(new IdleReminder { _hero = hints.Add(new CurrentHeroBoredAnimationDispatcher()) });
        var activity = hints.Add(new PlayerActivity { _longInactivityDuration = RestSeconds });
        activity._longInactivityOccured.Add(idleReminder.Begin);
        // Without this, a reminder once begun would not be told that the child plays again.
        activity._activityOccured.Add(idleReminder.End);
        hints.Add(new PhotoPause { _rest = activity });
    }
}
