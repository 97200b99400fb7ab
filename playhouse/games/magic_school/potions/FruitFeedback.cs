namespace Playhouse.Games.MagicSchool;

/// <summary>The fruits pop onto the table one after another, and answer a touch.</summary>
internal sealed class FruitFeedback : Component, IPointerDown
{
    /// <summary>The part of a fruit that moves by itself.</summary>
    public const string Look = "Look";

    private const float Reach = 1;

    internal PotionsFruitDrag _table = null!;

    private PotionsFruit[] Fruits => _table.Fruits;

    // The table, which is heard first, has laid out other fruits by then. They come with the book.
    protected override void OnStart()
    {
        ListenUntilDestroyed(Signals.Get<PotionsResetTheGameSignal>(), Hide);
        Hide();
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        var point = pointer.PointAt();
        foreach (var fruit in Fruits)
            if (!fruit.isInsideCauldron && IsSeen(fruit) && Vector2.Distance(fruit.Transform.Position, point) < Reach)
                Squeeze(LookOf(fruit));
    }

    public void Hide()
    {
        foreach (var fruit in Fruits)
        {
            Tweens.Kill(LookOf(fruit));
            LookOf(fruit).Scale = LookOf(fruit).LocalPosition = Vector3.Zero;
        }
    }

    public void PopIn()
    {
        foreach (var fruit in Fruits)
            LookOf(fruit).ScaleTo(1, 0.35f).Ease(Ease.OutBack).Delay((fruit.Transform.Position.X + 10) * 0.02f);
    }

    /// <summary>The fruits that still belong into the potion hop.</summary>
    public void HopWanted()
    {
        PotionsSounds.Play("fruits-come");
        foreach (var fruit in Fruits)
            Hop(fruit);
    }

    /// <summary>The fruits that are left on the table dance.</summary>
    public void Dance()
    {
        foreach (var fruit in Fruits)
            LookOf(fruit).JumpLocalTo(Vector3.Zero, height: 0.5f, count: 6, seconds: 2.1f).Delay(Chance.Range(0, 0.3f));
    }

    /// <summary>The fruit hops if it can be taken, and belongs into the potion.</summary>
    public void Hop(PotionsFruit fruit)
    {
        if (_table.CanDrag && _table.IsWanted(fruit))
            LookOf(fruit).JumpLocalTo(Vector3.Zero, height: 0.45f, count: 2, seconds: 0.7f);
    }

    private static void Squeeze(Transform look)
    {
        Tweens.Kill(look);
        look.Scale = Vector3.One;
        look.LocalPosition = Vector3.Zero;
        look.PunchScale((0.14f, -0.14f, 0), 0.6f, swings: 5);
        PotionsSounds.Play("fruit-touch");
    }

    /// <summary>It has popped onto the table, or begins to.</summary>
    private static bool IsSeen(PotionsFruit fruit) => LookOf(fruit).Scale != Vector3.Zero;

    private static Transform LookOf(PotionsFruit fruit) => fruit.SceneObject.Child(Look)!.Transform;
}
