namespace Playhouse.Games.Cars;

/// <summary>The arm of a digger reaches out when it is tapped.</summary>
public sealed class RedCraneCar : Component, IPointerClick
{
    internal string parametr = ConstantsCars.Tap;

    public void OnPointerClick(PointerEvent pointer) => Get<Animator>()?.Set(parametr);
}
