using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>For a child that rests: first the hand brings a cloth to the hero, then the hero gets bored.</summary>
internal static class DressingHints
{
    private const float RestSeconds = 5;

    public static void AddTo(SceneObject room, DressingScroll[] rings)
    {
        var hints = room.Add("Hints");
        var finger = hints.Add(new DressingTutorialVisualization { _hand = room.AddHand() });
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
            clothes._dressingTutorials.Add(tutorial);
        }

        var isDue = hints.Add(new DefaultFilter());
        var hint = hints.Add(new ActivatedDressingTutorial { _dressingTutorialContainer = clothes, _filterBehaviour = isDue });
        var boredom = hints.Add(new Boredom { _hero = hints.Add(new CurrentHeroBoredAnimationDispatcher()) });
        var activity = hints.Add(new PlayerActivity { _longInactivityDuration = RestSeconds });
        // It announces a long rest again and again, but the hand goes on by itself.
        activity._longInactivityOccured.Add(() =>
        {
            hint.TryShowActivatedTutorial();
            isDue.SetState(false);
            boredom.Begin();
        });
        activity._activityOccured.Add(() =>
        {
            hint.HideActivatedTutorial();
            isDue.SetState(true);
            boredom.End();
        });
    }
}
