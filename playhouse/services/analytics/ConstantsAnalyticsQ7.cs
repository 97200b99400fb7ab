/*
 * Holds the event names that AppTrackQ7 and its callers send along with the child's place in the
 * app. The spelling follows no single pattern ("tapon_home", but "tap_on_settings_button"), so a
 * value can't be worked out from the constant's name and must be kept letter for letter.
 */
namespace Playhouse.Services;

/// <summary>The names of this game's own events.</summary>
public static class ConstantsAnalyticsQ7
{
    public const string OutdoorScroll = "outdoor_scroll";
    public const string OutdoorTapOnGame = "outdoor_tapon_game";
    public const string IndoorScroll = "indoor_scroll";
    public const string IndoorTapOnSubGame = "indoor_tapon_subgame";

    /// <summary>The service knows it with the blank.</summary>
    public const string IndoorTapOnMiniGame = " indoor_taponminigame";
    public const string TapOnBackInGame = "tapon_backingame";
    /// <summary>
    /// Sent with CurrentGameSceneName as its game, where most other events take CurrentGameType.
    /// </summary>
    public const string TapOnHome = "tapon_home";
    public const string TapOnSettingsButton = "tap_on_settings_button";
    public const string StartDownload = "start_download";
    /// <summary>
    /// May name another game than the one the child is in, unlike StartDownload, which takes the
    /// current game and sub-game.
    /// </summary>
    public const string FinishDownload = "finish_download";

    /// <summary>
    /// Carries four texts: game, sub-game, pressed object and, in param_str_3, the tool.
    /// </summary>
    public const string PaintToolClick = "paintTool_click";
    public const string ColorScroll = "color_scroll";
    public const string Photo = "photo";
    public const string Done = "done";
    public const string TapOnStickerCollection = "ruzzik_tapon_stickercollection";
    public const string GetStickerReward = "ruzzik_get_stickerreward";
    public const string VehiclesSceneOpen = "vehicles_ingame_scene_open";
    public const string VehiclesEndRoad = "vehicles_ingame_end_road";
    public const string VehiclesTapOnSprayButton = "vehicles_ingame_tapon_spray_button";

    // The service knows these too; this game sends none of them.
    public const string TapOnPause = "tapon_pause";
    public const string RestartMiniGame = "restart_minigame";
    public const string StartMiniGame = "start_minigame";
    public const string FinishMiniGame = "finish_minigame";
    public const string TapOnInfo = "tapon_info";
}
