namespace Books.TheEggThatRolledAway;

/// <summary>The egg fell into Brahio's river, which is tied in a bow.</summary>
internal sealed class River : ValleyPage
{
    protected override void Direct()
    {
        Open("valley");
        Put("volcano", at: (-3.2f, 0.65f), scale: 0.8f);
        Put("palm", at: (-8.2f, -0.5f), scale: 0.7f);
        Put("brahio", at: (5.6f, -1.35f), scale: 0.78f).Mirrored();
        PutFrames(["knot"], at: (0.8f, -0.75f));
        Put("egg", at: (0.8f, -0.4f), scale: 0.5f);
        PutOvi(at: (-6.2f, -2.4f), scale: 0.85f);
        PutFrames(["lily"], at: (-2.2f, -2f), scale: 0.7f);
        PutFrames(["stone"], at: (3, -2.4f), scale: 0.7f);
        Put("butterfly", at: (-6.5f, 3));
    }
}
