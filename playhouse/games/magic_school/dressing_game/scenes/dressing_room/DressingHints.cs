using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Dressing;

/// <summary>For a child that rests: first the hand brings a cloth to the hero, then the hero gets bored.</summary>
internal static class DressingHints
{
    private const float HintSeconds = 5;

    public static void AddTo(SceneObject room, DressingScroll[] rings)
    {
        var always = room.Add("Hints", new DefaultFilter()).Get<DefaultFilter>()!;
        var hints = always.SceneObject;
        var finger = hints.Add(new DressingTutorialVisualization { _hand = room.AddHand() });
        var clothes = hints.Add(new DressingClothTutorialContainer());
        foreach (var ring in rings)
            clothes._dressingTutorials.Add(hints.Add($"{ring._objectsType}").Add(new DressingClothTutorial
            {
                _dressingTutorialVisualization = finger,
                _scroll = ring,
                _clothType = ring._objectsType,
                _filterBehaviour = always,
            }));
        var hint = hints.Add(new ActivatedDressingTutorial { _dressingTutorialContainer = clothes, _filterBehaviour = always });
        var rest = hints.Add(new PlayerActivity { _longInactivityDuration = HintSeconds });
        rest._longInactivityOccured.Add(hint.TryShowActivatedTutorial);
        rest._activityOccured.Add(hint.HideActivatedTutorial);
        hints.Add(new PhotoPause { _rest = rest });

        var boredom = hints.Add(new Boredom { _hero = hints.Add(new CurrentHeroBoredAnimationDispatcher()) });
        rest._longInactivityOccured.Add(boredom.Begin);
        rest._activityOccured.Add(boredom.End);
    }
}
