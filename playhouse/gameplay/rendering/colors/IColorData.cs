namespace Playhouse.Gameplay;

/// <summary>Hands out a colour, perhaps another one each time.</summary>
public interface IColorData
{
    Color GetValue();
}
