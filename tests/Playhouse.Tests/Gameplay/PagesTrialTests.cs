using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

[Collection(nameof(MeadowTests))]
public sealed class PagesTrialTests
{
    [Fact]
    public void After_a_storm_pages_turn_by_dot_arrow_and_swipe_and_a_tapped_treat_comes_to_the_middle()
    {
        using var show = new Show("PagesTrial");
        var book = Scenes.Find("Book")!.Get<UiScrollBase>()!;
        var treats = Scenes.Find("Treats")!.Get<UiScrollBase>()!;
        show.Storm(200);
        show.Play(4);

        show.Tap("Dot2");
        AssertRests(book, on: 1);
        show.Tap("Next");
        AssertRests(book, on: 2);
        show.Drag((500, 700), (1450, 700));
        AssertRests(book, on: 1);

        var next = treats.GetId(treats.CurrentId + 2);
        show.Tap(treats.Items[next].SceneObject.Name);
        AssertRests(treats, on: next);
        Assert.Empty(show.Errors);

        void AssertRests(UiScrollBase row, int on)
        {
            show.Play(0.7f);
            Assert.Equal(on, row.CurrentId);
            Assert.Equal(0, row.PositionOf(row.Items[on]), 0.1f);
        }
    }
}
