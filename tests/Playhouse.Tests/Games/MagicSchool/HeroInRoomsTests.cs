using Playhouse.Core;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class HeroInRoomsTests : HeroTests
{
    private static HeroAnimator Moods => Scenes.Find<HeroAnimator>(Search.All)!;

    private static (float Arrival, float Hall, float Wardrobe) Weights =>
        (WeightOf(Moods._startSceneAnimationLayerId), WeightOf(Moods._menuLayerIds[0]), WeightOf(Moods._dressingLayerId));

    [Fact]
    public void On_the_first_visit_it_waits_for_the_hall_to_be_panned_and_arrives()
    {
        OpenSchool(isFirstVisit: true);
        Assert.False(Hero.SceneObject.Active);
        Assert.Equal(0, Weights.Hall);

        Signals.Get<StartSceneAnimationMenuScrolledSignal>().Dispatch();
        Assert.True(Hero.SceneObject.Active);
        Assert.Equal(0, Weights.Hall);

        Signals.Get<StartSceneAnimationEndSignal>().Dispatch();
        Assert.Equal(1, Weights.Hall);
        Assert.Equal(GameDataPrefs.HeroPosition, (Vector2)Hero.Position);
    }

    [Fact]
    public void A_pause_while_it_arrives_puts_it_behind_nothing()
    {
        OpenSchool(isFirstVisit: true);
        Signals.Get<StartSceneAnimationMenuScrolledSignal>().Dispatch();

        Running.Host.Host.Pause(true);
        Running.Host.Host.Pause(false);
        Assert.Equal(Drag._draggingSortingLayer, Drag._sortingGroup.SortingLayerId);

        Signals.Get<StartSceneAnimationEndSignal>().Dispatch();
        Assert.Equal(Drag._defaultSortingLayer, Drag._sortingGroup.SortingLayerId);
    }

    [Fact]
    public void It_is_seen_in_the_hall_and_the_wardrobe_alone_and_comes_back_to_where_it_stood()
    {
        OpenSchool();
        Running.Drag(Belly, (400, 600), seconds: 1);
        Running.Play(1.5f);
        var (place, size, order) = (Hero.Position, Hero.Scale.Y, Drag._sortingGroup.Order);

        // It is held as the room is left.
        Running.Carry(Belly, (1300, 900));
        Visit(SceneName.Potions);
        Assert.False(Hero.SceneObject.Active);
        Visit(SceneName.Dressing);
        Assert.True(Hero.SceneObject.Active);
        Assert.Equal(0, Weights.Hall);
        Running.ReleaseAll();
        Running.Drag(Belly, (960, 900));
        Running.Play(0.5f);
        Assert.Equal(HeroInScene.instance!._inDressingPosition, Hero.Position);
        Visit(SceneName.Menu);

        Assert.Equal((place, size, order), (Hero.Position, Hero.Scale.Y, Drag._sortingGroup.Order));
        Assert.Equal(1, Weights.Hall);
        Running.Carry(Belly, (960, 900));
        Running.Play(0.5f);
        Assert.True(Hero.Position.Y > Floor.Max.Y);
    }

    [Fact]
    public void What_its_animator_was_about_to_do_ends_with_the_room()
    {
        OpenSchool();
        var ends = 0;
        Signals.Get<HeroAnimationEndSignal>().AddListener(() => ends++);
        var end = new AnimatorHeroAnimationEndOnEnter { _delay = 3 };
        end.OnEnter(Moods.Get<Animator>()!);

        Visit(SceneName.Potions);
        Running.Play(2);

        Assert.Equal(0, ends);
    }

    private static float WeightOf(int layer) => Moods.Get<Animator>()!.Layers[layer].Weight;
}
