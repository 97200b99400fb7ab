namespace Playhouse.Gameplay;

/// <summary>Hands out a color, perhaps another one each time.</summary>
public interface IColorData
{
    Color GetValue();
}
