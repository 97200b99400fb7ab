/*
 * Builds a tutorial for each ring and gathers them in a container that the rest hints draw on.
 * Boredom begins after long inactivity and ends when the child acts. All tutorials share one hand.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>For a child that rests: first the hand brings a cloth to the hero, then the hero gets bored.</summary>
internal static class DressingHints
{
    public static void AddTo(SceneObject room, DressingScroll[] rings)
    {
        var hints = room.Add("Hints");
        var finger = room.AddHintHand();
        var clothes = hints.Add(new DressingClothTutorialContainer());
        foreach (var ring in rings)
        {
            var always = new DefaultFilter();
            var tutorial = new DressingClothTutorial
            {
                _dressingTutorialVisualization = finger,
                _scroll = ring,
                _clothType = ring._objectsType,
                _filterBehaviour = always,
            };
            hints.Add($"{ring._objectsType}", always, tutorial);
            // The container shuffles this list when it starts, so the order of the rings doesn't
            // last.
            clothes._dressingTutorials.Add(tutorial);
        }

        var boredom = hints.Add(new Boredom { _hero = hints.Add(new CurrentHeroBoredAnimationDispatcher()) });
        var activity = room.AddRestHints(clothes);
        activity._longInactivityOccured.Add(boredom.Begin);
        activity._activityOccured.Add(boredom.End);
        // It gets this same activity because it updates the timer in each frame while a photo is
        // shown.
        hints.Add(new PhotoPause { _rest = activity });
    }
}
