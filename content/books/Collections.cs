namespace Books;

/// <summary>What stands together in the app, in this order.</summary>
internal static class Collections
{
    public static Collection[] All =>
    [
        new(1, "Tales",
        [
            new PostForMole.PostForMole(),
            new TheGiantsButton.TheGiantsButton(),
            new PipFetchesTheColors.PipFetchesTheColors(),
        ]),
    ];
}
