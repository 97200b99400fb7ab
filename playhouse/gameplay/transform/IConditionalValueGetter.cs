namespace Playhouse.Gameplay;

/// <summary>Answers a question about a position.</summary>
public interface IConditionalValueGetter<out T>
{
    T GetValue(Vector3 position);
}
