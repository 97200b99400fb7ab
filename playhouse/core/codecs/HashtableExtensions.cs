using System.Globalization;
using System.Text;

namespace Playhouse.Core;

/// <summary>
/// Typed reads of decoded data. A key that is missing and one that holds null are the same. Numbers come in the kind in which they
/// were written, so those that convert between kinds are the ones to use for them.
/// </summary>
public static class HashtableExtensions
{
    /// <summary>Fails when the value is of another type.</summary>
    public static T? Get<T>(this Table data, string key) => data[key] is { } value ? (T)value : default;

    public static T Get<T>(this Table data, string key, T defaultValue) => data[key] is T value ? value : defaultValue;

    public static float GetFloat(this Table data, string key, float defaultValue) => data[key] switch
    {
        float number => number,
        int number => number,
        double number => (float)number,
        _ => defaultValue,
    };

    /// <summary>Fails when the value is neither an int nor a fraction, which is cut off.</summary>
    public static int GetInt(this Table data, string key, int defaultValue) => data[key] switch
    {
        null => defaultValue,
        float number => (int)number,
        double number => (int)number,
        var value => (int)value,
    };

    /// <summary>Fails when the value is no number.</summary>
    public static long GetLong(this Table data, string key, long defaultValue) => data[key] switch
    {
        null => defaultValue,
        int number => number,
        float number => (long)number,
        double number => (long)number,
        var value => (long)value,
    };

    /// <summary>The color, or the default, with another alpha.</summary>
    public static Color32 GetColor32(this Table data, string key, Color32 defaultColor, float opacity)
    {
        var color = data.Get(key, defaultColor);
        color.A = (byte)(int)(opacity * 255);
        return color;
    }

    public static Table AddValue(this Table data, string key, object? value)
    {
        data.Add(key, value);
        return data;
    }

    /// <summary>Keys and values take turns; a last key without a value is left out.</summary>
    public static Table AddValues(this Table data, params ReadOnlySpan<object?> keys)
    {
        for (var i = 0; i + 1 < keys.Length; i += 2)
            data.Add(keys[i]!, keys[i + 1]);
        return data;
    }

    public static Dictionary<string, object?> ToDictionary(this Table data)
    {
        var dictionary = new Dictionary<string, object?>(data.Count);
        foreach (var (key, value) in data)
            dictionary.Add(Convert.ToString(key, CultureInfo.InvariantCulture)!, value);
        return dictionary;
    }

    /// <summary>A line for each entry, to be read by people.</summary>
    public static string ToStringFor(this Table data)
    {
        var text = new StringBuilder();
        foreach (var (key, value) in data)
            text.AppendLine(CultureInfo.InvariantCulture, $"{key}: {(value is Table table ? table.ToStringFor() : value)}");
        return text.ToString();
    }
}
