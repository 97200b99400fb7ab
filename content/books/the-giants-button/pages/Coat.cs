/*
 * Puts pictures that answer a touch on a printed page, where the button on the coat also leads to
 * the next one. Bodo is part of the backdrop and gets only a touch zone.
 */
namespace Books.TheGiantsButton;

/// <summary>The button can hardly hold any more. Whoever touches it turns the page.</summary>
internal sealed class Coat : PrintedPage
{
    protected override void Direct()
    {
        Open(middle: 2.4f);
        PutLively("coat-button", "thread", at: (-3.76f, 0.53f), does: Does.NextPage);
        PutLively("snail", "snail-squeak", at: (-3.76f, -5), scale: 1.05f);
        PutLively("snail-violet", "snail-squeak", at: (-6.48f, -5.4f), scale: 0.8f);
        PutLively("snail-pink", "snail-squeak", at: (-1, -5.34f), scale: 0.72f).Mirrored();
        PutLively("eleven-pancakes", "pancakes", at: (3.92f, -4.4f));
        PutLively("bird", "chirp", at: (6.52f, -4.64f), gives: Note).Mirrored();
        // Comes last, because his zone surrounds the button, and whoever is put first is in front.
        Wake("Bodo", "giant-laugh", at: (-3.76f, 0.65f), width: 7.4f, height: 10.2f, Heart);
    }
}
