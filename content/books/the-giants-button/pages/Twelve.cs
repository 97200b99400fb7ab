namespace Books.TheGiantsButton;

/// <summary>All of the giant at last, and one pancake too many. Whoever touches the new button begins again.</summary>
internal sealed class Twelve : PrintedPage
{
    protected override void Direct()
    {
        Open(middle: 2.1f);
        PutLively("new-button", "button-off", at: (-3.8f, -2.06f), does: Does.Open<Title>());
        PutLively("birds-nest", "chirp", at: (-3.8f, 3.61f), scale: 1.08f);
        PutLively("sewing-frog", "frog-croak", at: (-1.64f, -5.28f), scale: 0.86f);
        PutLively("twelve-pancakes", "pancakes", at: (3.82f, -4.5f));
        PutLively("sitting-owlet", "owlet-hoot", at: (6.52f, -4.98f), scale: 0.95f);
        PutLively("snail", "snail-squeak", at: (0.92f, -5.36f), scale: 0.9f);
    }
}
