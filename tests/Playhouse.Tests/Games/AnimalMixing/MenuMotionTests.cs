using Playhouse.Games.AnimalMixing;

namespace Playhouse.Tests.Games.AnimalMixing;

public sealed class MenuMotionTests : AnimalGameTests
{
    public MenuMotionTests() => Open("Room A");

    private static SceneObject Root => Scenes.Active.Root;

    [Theory]
    [InlineData(0.05f, 0, false)]
    [InlineData(0.2f, 1, false)]
    [InlineData(0.3f, 2, false)]
    [InlineData(0.45f, 3, true)]
    [InlineData(0.55f, 4, true)]
    public void Cards_pop_in_one_by_one_and_scroll_once_the_first_stands(float seconds, int seen, bool scrolls)
    {
        Transform[] cards = [.. Enumerable.Range(0, 4).Select(_ => Root.Add(new SceneObject("Card") { Active = false }).Transform)];
        var view = Root.Add("View", LayoutRect.Fill()).Add(new ScrollView());
        Root.Add(new ScalingObjectsInMenu { movingTransforms = cards, _scrollRect = view });

        Running.Play(seconds);

        Assert.Equal((seen, scrolls), (cards.Count(card => card.SceneObject.Active && card.Scale.X > 0), view.Enabled));
    }

    [Fact]
    public void Stopped_in_mid_way_what_bobs_returns_and_what_swings_stays()
    {
        var thing = Root.Add("Thing", at: (1, 2)).Transform;
        var bobbing = Root.Add(new FlyingObjectsInMenu { movingTransforms = [thing], movingDuration = (1, 1), _offsetVector2 = (3, 3) });
        var swinging = Root.Add(new RotatingObjectsInMenu { movingTransforms = [thing], movingDuration = (1, 1) });
        Running.Play(3.5f);
        Assert.Equal(3.5f, thing.Position.Y, 0.15f);

        bobbing.StopTweens();
        swinging.StopTweens();
        Running.Play(1.2f);

        Assert.Equal((1, 2), (thing.Position.X, thing.Position.Y));
        Assert.Equal(17.5f, thing.Angle, 1f);
    }

    [Theory]
    [InlineData(350, 6, 20)]
    [InlineData(30, 1.5f, 35)]
    [InlineData(30, 3 + 12 + 3, 10)]
    public void A_ring_turns_evenly_to_forty_degrees_and_begins_again(float from, float seconds, float angle)
    {
        var ring = Root.Add(new SceneObject("Ring", new RadialMoveCloud { speed = 10 }) { Transform = { Angle = from } });
        Running.Play(seconds);
        Assert.Equal(angle, ring.Transform.Angle, 0.2f);
    }

    [Fact]
    public void Only_the_button_pressed_last_is_lifted_and_no_higher_for_being_pressed_again()
    {
        LayoutRect[] buttons = [AddButton(), AddButton()];
        var selector = Root.Add(new SelecterMove
        {
            selecter = Root.Add("Selector").Rect,
            transformButtons = buttons,
            initialYPosition = 5,
        });

        foreach (var id in (int[])[0, 1, 1, 1])
        {
            selector.MoveSelecter(id);
            Running.Play(0.2f);
        }
        Running.Play(0.2f);

        Assert.Equal([(5, 1), (15, 1.07f)], buttons.Select(button => (button.AnchoredPosition.Y, MathF.Round(button.Scale.X, 2))));
        Assert.Same(selector.selecter, buttons[1].Children[2]);

        static LayoutRect AddButton() =>
            Root.Add("Button", LayoutRect.At(Alignment.Center, (0, 5)), new SceneObject("A"), new SceneObject("B"), new SceneObject("C"))
                .Rect;
    }
}
