namespace Playhouse.Gameplay;

/// <summary>Something that has a color, whatever it is.</summary>
public interface IColorizer
{
    Color GetColor();

    void SetColor(Color color);
}
