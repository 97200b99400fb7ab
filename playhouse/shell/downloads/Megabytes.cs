using System.Globalization;

namespace Playhouse.Shell;

/// <summary>Writes sizes as the app's language does: 10.9 in English, 10,9 in German.</summary>
internal static class Megabytes
{
    public static string TextOf(float size, string format) => size.ToString(format, CultureInfo.GetCultureInfo(Languages.Code));
}
