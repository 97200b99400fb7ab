/*
 * Dresses a book once, at its start: the binding follows from the book's index, and the cover is
 * asked for with Show as the callback that puts it in place. It needs a DinoBook with its data on
 * the same object, and its own fields filled before OnStart.
 */
namespace Playhouse.Shell;

/// <summary>Gives a book of the valley its picture and binding.</summary>
internal sealed class DinoBookCover : Component
{
    internal CoversData _covers = null!;
    internal Figure _binding = null!;
    internal SpriteRenderer _picture = null!;

    /// <summary>The picture's width in units.</summary>
    internal float _width;

    private static readonly string[] _bindings = ["day", "night"];

    protected override void OnStart()
    {
        var place = Get<DinoBook>()!;
        // The remainder lets the two bindings take turns: index 0 is day, 1 is night, 2 is day
        // again.
        var look = _bindings[place.Index % _bindings.Length];
        _binding.Show($"back.{look}");
        _binding.Show($"front.{look}");
        var book = place.bookData!;
        _covers.LoadImage(book.CoverPath, book.CoverSaveLocation, book.ImagesVersion, Show);
    }

    private void Show(Texture cover)
    {
        // The cover may come after the picture is gone, hence the check. Dividing by the width
        // makes any cover equally wide: 600 pixels at a width of 1.5 give 400 pixels per unit.
        if (_picture.Alive() is { } picture)
            picture.Sprite = new Sprite(cover) { PixelsPerUnit = cover.Width / _width };
    }
}
