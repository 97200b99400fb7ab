namespace Playhouse.Games.Cars;

/// <summary>Breaks open step by step.</summary>
public sealed class CrackAnimation : Component
{
    private const string Crack = "crack";

    public void SetIntAnimation(int id) => Get<Animator>()?.Set($"{Crack}{id}");
}
