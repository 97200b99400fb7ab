namespace Playhouse.Gameplay;

/// <summary>Gives a value when asked, perhaps another one each time.</summary>
public interface IProvider<out T>
{
    T Get();
}
