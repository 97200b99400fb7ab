using Playhouse.Books;

namespace Playhouse.Tests.Books;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class TheGiantsButtonTests() : BookPlay("the-giants-button")
{
    [Fact]
    public void Pages_are_turned_by_hand_and_the_button_is_a_table_a_raft_and_a_moon()
    {
        Open("title");
        WaitFor("contents");
        Assert.Distinct(Player.CurrentScene!.SceneObject.GetAllBelow<ButtonComponent>()
            .Select(static picture => picture.targetScene).Where(static part => part >= 0));
        _show.Drag(new Vector2(1400, 500), new Vector2(600, 500));
        WaitFor("coat");
        // It pops off.
        _show.Tap("coat-button");
        WaitFor("pop");

        Turn("table");
        foreach (var cup in (string[])["cup-red", "cup-blue", "cup-violet"])
        {
            _show.Drag(cup, "button-table");
            _show.Play(1.2f);
        }
        _show.PlayUntil(() => IsSeen("cake"));

        Turn("raft");
        Assert.False(IsSeen("sail"));
        var raft = Scenes.Find("raft")!.Transform;
        var berth = raft.Position;
        _show.Tap("basket");
        _show.PlayUntil(() => Player is { CurrentPopup: not null, loading: false });
        PlacePieces();
        _show.PlayUntil(() => IsSeen("sail"));
        _show.PlayUntil(() => Vector3.Distance(raft.Position, berth) > 1);
        _show.PlayUntil(() => Vector3.Distance(raft.Position, berth) < 0.1f);

        Turn("moon");
        _show.Tap("bells");
        _show.PlayUntil(() => IsSeen("light"));

        Turn("twelve");
        _show.Tap("new-button");
        _show.Play(1);
        Assert.Equal("twelve", Page);
        _show.Tap("again");
        WaitFor("title");
        GoHome();
    }

    [Fact]
    public void The_button_that_beckons_at_the_end_stays_free_beside_an_open_drawer()
    {
        Open("title");
        WaitFor("contents");
        Player.SwitchToPage("twelve");
        WaitFor("twelve");
        _show.Tap((1660, 1010));
        _show.PlayUntil(static () => Scenes.FindAll<PanelMovement>().Exists(static drawer => drawer.Share == 1));
        _show.Tap("title");
        WaitFor("contents");
    }

    private static bool IsSeen(string thing) =>
        Player.CurrentScene!.ChildrenEnumerator.OfType<Node>()
            .Any(node => node.SceneObject.Name == thing && node is { Visible: true, Opacity: > 0.5f });
}
