namespace Books.TheGiantsButton;

/// <summary>A thread leads along the button's way.</summary>
internal sealed class Contents : ContentsPage
{
    protected override void Direct()
    {
        Backdrop();
        WhenAnyOpened(Music("tiptoe", volume: 0.4f));
        Button("part-coat", Does.Open<Coat>(), at: (-5.32f, 3.26f));
        Button("part-pop", Does.Open<Pop>(), at: (-2.28f, 0.56f));
        Button("part-table", Does.Open<Table>(), at: (-5.32f, -2.74f));
        Button("part-raft", Does.Open<Raft>(), at: (2.42f, 3.26f));
        Button("part-moon", Does.Open<Moon>(), at: (5.42f, 0.46f));
        Button("part-twelve", Does.Open<Twelve>(), at: (2.42f, -2.74f));
    }
}
