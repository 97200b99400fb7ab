/*
 * Sounds the button's flight as the page is set up, and turns the page when the flying button is
 * touched. The others only answer.
 */
namespace Books.TheGiantsButton;

/// <summary>Over the hedge and away. Whoever touches the button follows it.</summary>
internal sealed class Pop : PrintedPage
{
    protected override void Direct()
    {
        Play("button-off");
        Open(middle: 2.75f, size: 42);
        PutLively("flying-button", "button-spins", at: (4.64f, -0.74f), does: Does.NextPage);
        PutLively("bird-yellow", "chirp", at: (6.52f, -1.66f), gives: Note).Mirrored();
        PutLively("snail", "snail-squeak", at: (6.42f, -4.94f), scale: 1.1f).Mirrored();
        // Last, so that what was put before stays in front of his wide zone.
        Wake("Bodo", "giant-hm", at: (-3.76f, 0.65f), width: 7.6f, height: 10.2f, Heart);
    }
}
