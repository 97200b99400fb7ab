/*
 * Plays one book from its title to the end of its second game, in the window of the books scene.
 * Taps go to things by name, to a point on the screen or, through TapOnBoard, to a piece in an
 * open popup. Between them the show plays until the page, the game or the spoken words are ready,
 * as the next tap needs them.
 */
using Director;
using Director.Books;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

/// <summary>Plays the book as a child does, by pointer alone.</summary>
// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class TheEggThatRolledAwayTests : IDisposable
{
    private readonly Show _show = new(BooksScene.Key);

    private static Player Player => Player.instance!;

    public void Dispose() => _show.Dispose();

    [Fact]
    public void The_river_flows_again_and_the_twins_come_out_when_their_games_are_won()
    {
        _show.Tap("the-egg-that-rolled-away");
        WaitFor("title");
        _show.Tap("read-to-me");
        WaitFor("river");
        _show.Tap(new Vector2(750, 560));
        var tiles = Player.popupCanvas.pipe;
        _show.PlayUntil(() => tiles.interactable);
        // The first tile that is still wrong is looked for again after each tap, so a tile is
        // tapped until it fits.
        while (tiles.pieces.FirstOrDefault(tile => !tile.IsValid()) is { } turned)
            TapOnBoard(turned, seconds: 0.4f);
        WaitForWords("river-won-text");

        _show.Tap("arrow-next");
        WaitFor("twins");
        var memory = Player.popupCanvas.matchGame;
        _show.Tap("bush-red");
        _show.PlayUntil(() => memory.interactable);
        // Cards with the same cardIndex are tapped one after the other. The array fixes the order
        // before the taps change anything.
        foreach (var card in memory.cards!.OrderBy(card => card.cardIndex).ToArray())
            TapOnBoard(card, seconds: 2);
        _show.PlayUntil(() => Player is { CurrentPopup: null, loading: false });

        _show.Tap("bush-violet");
        _show.PlayUntil(() => memory.interactable);
        // In the second game only the winning cards are tapped.
        foreach (var card in memory.cards!.Where(card => card.winning).ToArray())
            TapOnBoard(card, seconds: 1);
        WaitForWords("twins-won-text");
        Assert.Equal(["method=Brahio", "method=Stego"], BookMessages.All);
        Assert.Empty(_show.Errors);
    }

    private void TapOnBoard(Component piece, float seconds)
    {
        // A popup has a camera of its own, so the piece's place on the screen is worked out
        // through that one.
        _show.Tap(Player.CurrentPopup!.sceneCamera!.renderCamera!.ToScreen(piece.SceneObject.Rect.WorldBounds.Center));
        _show.Play(seconds);
    }

    private void WaitForWords(string text) => _show.PlayUntil(() => Scenes.Find(text)?.Get<AudioComponent>()?.IsPlaying == true);

    private void WaitFor(string page) =>
        _show.PlayUntil(() => Player.CurrentScene?.data.Get("name", "") == page && Scenes.Find<PlayerTest>()!.IsOpen);
}
