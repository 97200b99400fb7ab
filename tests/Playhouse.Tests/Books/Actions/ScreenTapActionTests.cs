/*
 * Checks how the ScreenTap action hands a finger on to an Instantiate action. Open takes the
 * relations as text, so each test chooses which of MouseDown, MouseMove and MouseUp makes, leads
 * or destroys copies of node 5. The tests then play touches on the page and read the places of the
 * copies from action 2.
 */
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;
using static Playhouse.Tests.Books.TouchedPage;

namespace Playhouse.Tests.Books;

public sealed class ScreenTapActionTests : IDisposable
{
    private TouchedPage _page = null!;

    private Vector2[] Copies => [.. _page.Book.Get<InstantiateAction>(2).objects.Select(copy => (Vector2)copy.Transform.Position)];

    public void Dispose() => _page.Dispose();

    [Fact]
    public void A_finger_leads_a_copy_along_and_takes_it_away_when_it_lifts_or_is_lost()
    {
        Open("MouseDown>2.Return MouseMove>2.Update MouseUp>2.Destroy MouseDown>99.down MouseUp>99.up");
        _page.Press((3, 4));
        // Another finger doesn't count meanwhile.
        _page.Press((-5, 0), finger: 1);
        Near((3, 4), Assert.Single(Copies));
        _page.Move((-6, 2));
        Near((-6, 2), Assert.Single(Copies));
        _page.Release();
        _page.Play(0.1f);
        Assert.Empty(Copies);
        _page.Release(1);
        Assert.Equal("down up", _page.Heard);

        // Losing the focus has to count as lifting: the copy goes and "up" is heard once, and the
        // later Release adds no second one.
        _page.Press((1, 1));
        _page.Book.Host.Host.Focus(false);
        _page.Play(0.1f);
        _page.Release();
        Assert.Empty(Copies);
        _page.Tap((1, 1));
        Assert.Equal("down up down up", _page.Heard);
    }

    [Fact]
    public void A_finger_that_lifts_below_a_popup_leaves_nothing_behind()
    {
        Open("MouseDown>2.Return MouseUp>2.Destroy");
        _page.Press((3, 4));
        // The page is paused while the finger is down, yet the lift must still reach Destroy.
        _page.Book.Player.CurrentScene!.IsPaused = true;
        _page.Release();
        _page.Play(0.1f);
        Assert.Empty(Copies);
        _page.Book.Player.CurrentScene.IsPaused = false;
        _page.Press((1, 1));
        Near((1, 1), Assert.Single(Copies));
    }

    [Fact]
    public void Without_being_led_a_copy_stays_where_it_came_and_a_trail_makes_one_at_each_step()
    {
        Open("MouseDown>2.Return");
        _page.Carry((3, 4), to: (-6, 2));
        Near((3, 4), Assert.Single(Copies));
        _page.Release();
        _page.Tap((0, 0));
        // The second tap leaves one copy too, although the trail below keeps four with the same
        // settings.
        Assert.Single(Copies);
        // Open puts a new page in the field, and the test's own Dispose reaches only the last one.
        _page.Dispose();

        Open("MouseDown>2.Return MouseMove>2.Return");
        _page.Press((0, 0));
        // Three frames of a sixtieth carry the finger 3 units, one at a time. With the copy from
        // the press that makes four.
        _page.Move((3, 0), seconds: 3 / 60f);
        Assert.Equal([0, 1, 2, 3], Copies.Select(place => (int)MathF.Round(place.X)));
    }

    [Fact]
    public void A_page_that_was_left_under_the_finger_draws_as_ever_with_the_next_visit()
    {
        Open("MouseDown>2.Return MouseMove>2.Update MouseUp>2.Destroy MouseUp>99.up");
        _page.Press((3, 4));
        _page.TurnAway();
        _page.Book.Show(_page.Book.Project.scenes[0]);
        _page.Play(0.1f);
        Assert.Empty(Copies);
        // This finger went down on the earlier visit, so its lift isn't heard on this one.
        _page.Release();
        Assert.Equal("", _page.Heard);
        _page.Press((1, 1));
        Near((1, 1), Assert.Single(Copies));
    }

    private void Open(string relations) =>
        _page = new TouchedPage([Thing(5)], Action(1, "ScreenTap", relations),
            Action(2, "Instantiate", "", ("object", 5), ("unique", true)));

    private static void Near(Vector2 expected, Vector2 place) => Assert.True(Vector2.Distance(expected, place) < 0.01f, $"{place}");
}
