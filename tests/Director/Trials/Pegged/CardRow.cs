using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Pegged;

/// <summary>Fills the gliding row on its object with pictures, which fly off when they are tapped.</summary>
internal sealed class CardRow : Component
{
    private const int MostCards = 7;

    private static readonly Vector2 _cardSize = (230, 398);
    private static readonly string[] _toys =
        ["apple", "icecream", "ball", "banana", "gift", "carrot", "cupcake", "hat-wizard", "strawberry"];

    /// <summary>Holds those that fly off, so that the others close up at once.</summary>
    internal SceneObject _air = null!;

    private int _next;

    /// <summary>A new one comes along the line from the right; from a full line the first one leaves for it.</summary>
    public void Bring()
    {
        if (Transform.Children.Count == MostCards)
            SendOff(SceneObject.Child(0));

        var toy = _toys[_next++ % _toys.Length];
        var card = SceneObject.Add(toy, new Image { Sprite = Content.Art("card-pegged") },
            new LayoutOverrides { PreferredWidth = _cardSize.X, PreferredHeight = _cardSize.Y });
        card.Rect.PlaceFrom(RectEdge.Left, Screen.Width, _cardSize.X);
        card.Rect.PlaceFrom(RectEdge.Top, 0, _cardSize.Y);
        card.Add("Toy", LayoutRect.At(Alignment.Center, (0, -16), (190, 190)),
            new Image { Sprite = Content.Art(toy), TakesPointers = false });
        card.Add(new TouchReaction { _sound = Content.Sound("pop"), _reaction = () => SendOff(card) });
    }

    private void SendOff(SceneObject card)
    {
        TweenUI.Stop(card.Rect);
        card.Get<Image>()!.TakesPointers = false;
        card.SetParent(_air);
        TweenUI.Rotate(card, 0.5f).ToZ(25).Start();
        TweenUI.Move(card, 0.5f).ToY(Screen.Height / 2).Ease(TweenUI.EaseType.easeInOutSine).OnComplete(card.Destroy).Start();
    }
}
