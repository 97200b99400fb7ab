using Playhouse.Core;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class HeroFeedingTests : HeroTests
{
    private static HeroAnimationParticles Sparks => Scenes.Find<HeroAnimationParticles>(Search.All)!;

    [Theory]
    [InlineData(0, 0, "Success FoodCake")]
    [InlineData(0, 4, "Success FoodCake")]
    [InlineData(3, 2, "Fail")]
    [InlineData(0, 6, "Fail")]
    public void An_element_counts_when_it_is_let_go_on_the_raccoon(float x, float y, string outcome)
    {
        OpenSchool();
        Signals.Get<HeroToggleDragAreaSignal>().Dispatch(false);
        var told = new List<string>();
        var hall = MenuEvents.instance!;
        hall.ElementDropSuccess.Add(() => told.Add("Success"));
        hall.ElementDropSuccessAnimateTrigger.Add(told.Add);
        hall.ElementDropFail.Add(() => told.Add("Fail"));

        hall.CheckElementDropPosition.Raise((Hero.Position + (x, y), "FoodCake"));

        Assert.Equal(outcome, string.Join(' ', told));
        Assert.True(Drag._collider.Enabled);
    }

    [Theory]
    [InlineData(GameType.Potions, true)]
    [InlineData(GameType.Food, false)]
    public void After_an_answer_panel_and_cupboard_can_be_touched_and_only_magic_ends_with_stars(GameType kind, bool hasStars)
    {
        OpenSchool();
        var isCupboardOpen = false;
        Signals.Get<ToggleCupboardSignal>().AddListener(isOpen => isCupboardOpen = isOpen);
        var panel = ScrollMenuDragManager.instance!;
        panel.canDrag = panel.canShowPanel = false;
        var element = Scenes.Active.Root.Add("Element").Add(new AnyElement { _gameType = kind });
        Signals.Get<HeroAnimationParametrsSignal>().Dispatch(null!, element);
        Signals.Get<HeroEnableMagicParticlesSignal>().Dispatch();
        Running.Play(1);
        Assert.True(Sparks._magicParticles.Active);

        Signals.Get<HeroAnimationEndSignal>().Dispatch();

        Assert.Equal((true, true, true), (panel.canDrag, panel.canShowPanel, isCupboardOpen));
        Assert.Equal(hasStars, Sparks._burstForRacoon.Active);
        Running.Play(3);
        Assert.False(Sparks._magicParticles.Active || Sparks._burstForRacoon.Active);
    }

    [Fact]
    public void One_wand_at_a_time_is_in_its_paw_until_the_magic_ends()
    {
        OpenSchool();
        var wands = Scenes.Find<HeroMagicWands>(Search.All)!;

        Signals.Get<EnableWandSignal>().Dispatch(MagicWandType.Blue);
        Signals.Get<EnableWandSignal>().Dispatch(MagicWandType.Pink);
        Assert.Equal([MagicWandType.Pink], wands._wands.Where(wand => wand.wandObj.Active).Select(wand => wand.type));

        Signals.Get<HeroAnimationEndSignal>().Dispatch();
        Assert.DoesNotContain(wands._wands, wand => wand.wandObj.Active);
    }

    [Theory]
    [InlineData(5, 0)]
    [InlineData(-5, 0)]
    [InlineData(0, 5)]
    [InlineData(0, -9)]
    public void Its_eyes_follow_an_element_that_is_carried(float x, float y)
    {
        OpenSchool();
        var (hall, eyes) = (MenuEvents.instance!, Hero.Get<HeroWatchingEyes>()!);
        var pupil = eyes._positionConstraints[0];
        var eye = eyes._watchingObjects[0].PointParent;
        hall.selectedElement = Scenes.Active.Root.Add("Element", at: eye.Position + (x, y)).Transform;

        hall.ElementDragStart.Raise();
        for (var i = 0; i < 60; i++)
        {
            hall.ElementDrag.Raise();
            Running.Frame();
        }

        var way = (Vector2)(pupil.Transform.Position - eye.Position);
        Assert.Equal(Vector2.Dot(new Vector2(x, y).Normalized, way), way.Length, 0.02f);
        Assert.InRange(way.Length, 0.03f, 0.1f);
        hall.ElementDragEnd.Raise();
        Running.Play(0.6f);
        Assert.DoesNotContain(eyes._positionConstraints, one => one.Enabled);
    }

    private sealed class AnyElement : BaseElement
    {
        public override string GetGameName() => $"{_gameType}";

        public override string GetElementName() => "Any";

        public override int GetGameID() => (int)_gameType;

        public override int GetElementID() => 0;
    }
}
