using Playhouse.Books;
using Scene = Playhouse.Books.Scene;

namespace Playhouse.Tests.Books;

public sealed class PageButtonsTests : IDisposable
{
    private const int Next = 10;
    private const int Previous = 11;

    private readonly TinyBook _book = new(
        Scene(1, "hud", Node(12, "camera"), Node(Next, "button", "NEXT"), Node(Previous, "button", "PREV")),
        Scene(2, "mainmenu"), Scene(3, "scene2d"), Scene(4, "scene2d"), Scene(5, "scene2d"));

    private readonly PageButtons _hud;

    public PageButtonsTests() => _hud = new PageButtons(_book.Player);

    private bool IsSeen => _book.Project.hudScene!.sceneCamera!.renderCamera!.Enabled;

    public void Dispose() => _book.Dispose();

    [Theory]
    [InlineData(2, false, true, true)]
    [InlineData(3, true, true, false)]
    [InlineData(4, true, true, true)]
    [InlineData(5, true, false, true)]
    public void Pages_have_the_arrows_that_lead_somewhere(int scene, bool isSeen, bool next, bool previous)
    {
        _book.Player.SetCurrentScene(_book.Get<Scene>(scene));
        _hud.Update();
        Assert.Equal((isSeen, next, previous), (IsSeen, _book.Get<Node>(Next).Visible, _book.Get<Node>(Previous).Visible));
    }

    [Fact]
    public void Its_buttons_fade_in_once_the_menu_has_turned_away()
    {
        _hud.BeginTurn(_book.Get<Scene>(2));
        _book.Player.SetCurrentScene(_book.Get<Scene>(3));
        _hud.Update();
        Assert.False(IsSeen);

        _hud.EndTurn();
        Assert.True(IsSeen);
        Assert.Equal(0.01f, _book.Get<Node>(Next).Opacity);
        _book.Host.Play(0.4f);
        Assert.Equal(1, _book.Get<Node>(Next).Opacity);
    }

    private static Table Scene(int id, string type, params Table[] nodes) =>
        new() { ["id"] = id, ["type"] = type, ["nodes"] = nodes.ToList<object?>() };

    private static Table Node(int id, string component, string type = "") =>
        TinyBook.Node(id, ("components", new Table { [component] = new Table { ["ui_type"] = type } }));
}
