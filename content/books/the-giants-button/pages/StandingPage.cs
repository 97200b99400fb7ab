namespace Books.TheGiantsButton;

/// <summary>What pages with paper figures have in common: the text on its banner, a tune, and who lives there.</summary>
internal abstract class StandingPage : StoryPage
{
    protected internal override PageKind Kind => PageKind.Page3D;

    /// <summary>Laughs, hops and waves.</summary>
    protected Thing PutMouse(string name, Spot at, float scale = 1)
    {
        var mouse = Put("mouse-" + name, at, scale);
        mouse["tail"].Sway(8, 0.9f + 0.1f * name.Length);
        Blink(mouse["lids.closed"], every: 2.6f + 0.3f * name.Length);
        mouse.Answers("mouse-giggle",
            Together(Laugh(mouse), Turn(mouse["arm-left"], -110, 0.25f).AndBack()),
            Together(Laugh(mouse), MoveBy(mouse, 0, 0.6f, 0.25f, Ease.OutQuad).AndBack()),
            Together(Laugh(mouse), Turn(mouse["head"], 12, 0.2f).AndBack()));
        return mouse;
    }

    /// <summary>For a small feast.</summary>
    protected Plain Cheer(params Thing[] friends) => Together(
        [.. friends.Select((friend, i) => (Order)Together(Laugh(friend), Wait(0.1f * i).Then(
            MoveBy(friend, 0, 0.7f, 0.25f, Ease.OutQuad).AndBack().Then(MoveBy(friend, 0, 0.4f, 0.2f, Ease.OutQuad).AndBack()))))]);
}
