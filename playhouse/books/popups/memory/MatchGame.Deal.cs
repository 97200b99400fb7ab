namespace Playhouse.Books;

// How the cards are dealt.
public sealed partial class MatchGame
{
    private const float Width = 1433.6f;
    private const float Height = 1075.2f;

    /// <summary>A step of <see cref="padding"/>.</summary>
    private const float Gap = 50;

    internal int columns;
    internal int rows;

    /// <summary>The gap between cards, in steps of 50 units.</summary>
    internal int padding;

    /// <summary>Tells the shape of a card, together with <see cref="cardHeight"/>. Cards fill their room when both are 0.</summary>
    internal float cardWidth;

    internal float cardHeight;
    internal Texture? backgroundTexture;
    internal Texture? backside;

    /// <summary>Lays out two cards of each kind, and goes round the kinds again while there is room.</summary>
    internal void Create(IReadOnlyList<MatchGamePopup.Card> kinds, Action? whenDone)
    {
        background.Texture = backgroundTexture;
        onComplete = whenDone;
        interactable = false;
        openCard = null;
        won = false;
        cards = [];
        if (kinds.Count == 0 || !BasePopup.IsGrid(columns, rows))
            throw new FormatException($"{kinds.Count} kinds of cards for {columns} columns and {rows} rows: nothing can be dealt");
        var numbers = new int[columns * rows];
        for (var i = 0; i < numbers.Length / 2 * 2; i++)
            numbers[i] = i / 2 % kinds.Count;
        Chance.Shuffle(numbers);
        cards = [.. numbers.Select((number, place) => Lay(number, kinds[number], place))];
    }

    private Card Lay(int number, MatchGamePopup.Card kind, int place)
    {
        var cell = new Vector2(Width / columns, Height / rows);
        var card = new Card
        {
            matchGame = this,
            cardIndex = number,
            winning = kind.winning,
            backImage = backside,
            frontImage = kind.image,
            audio1 = kind.audio1,
            audio2 = kind.audio2,
            matchAudio = kind.matchAudio,
        };
        var at = (cell.X * (place % columns - (columns - 1) / 2f), cell.Y * (place / columns - (rows - 1) / 2f));
        board.SceneObject.Add("Card", LayoutRect.At(Alignment.Center, at, SizeIn(cell)), card).Layer = SceneObject.Layer;
        return card;
    }

    private Vector2 SizeIn(Vector2 cell)
    {
        var (width, height) = (cell.X - padding * Gap, cell.Y - padding * Gap);
        if (cardWidth <= 0 || cardHeight <= 0)
            return (width, height);
        if (height * cardWidth > cardHeight * width)
            height = cardHeight * width / cardWidth;
        else if (width * cardHeight > cardWidth * height)
            width = cardWidth * height / cardHeight;
        return (width, height);
    }
}
