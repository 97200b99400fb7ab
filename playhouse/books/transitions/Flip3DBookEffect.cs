/*
 * Turns the page first, and only then lets the base effect put the new pages into the book.
 * Process animates when the new scene is a spread and the book is already showing; otherwise
 * base.Process swaps the pages at once.
 */
using Playhouse.Books.FlipBook;
using Playhouse.Gameplay;

namespace Playhouse.Books;

/// <summary>A page of the book on the table turns over. A closed book opens at the new one.</summary>
public sealed class Flip3DBookEffect : BaseEffect
{
    private const float ClosedSeconds = 0.5f;

    public override bool ObjectsRevealingRequired => true;

    public override void Process(Action onComplete)
    {
        if (newScene is { IsSpread: true } scene && Book is { SceneObject.Active: true } book)
            Turn(book, scene, () => base.Process(onComplete));
        else
            base.Process(onComplete);
    }

    private void Turn(Book book, Scene scene, Action onComplete)
    {
        var page = Array.IndexOf(player.project.pages, scene);
        // A shut book waits half a second and opens. An open one needs an old spread to flip from,
        // and without it goes straight on.
        if (book.IsShut)
            TweenUI.Delay(ClosedSeconds, () => book.OpenBook(page, scene.LeftPage!, scene.RightPage!, onComplete)).Start(this);
        else if (oldScene is { IsSpread: true } old)
            book.FlipPage(
                page, direction == SceneSwitch.Direction.Forward ? Cover.FlipSide.right2left : Cover.FlipSide.left2right,
                old.LeftPage!, old.RightPage!, scene.LeftPage!, scene.RightPage!, onComplete);
        else
            onComplete();
    }
}
