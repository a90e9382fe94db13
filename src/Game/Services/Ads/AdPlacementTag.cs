/*
 * Names the places and occasions in the game that an ad can be tied to. As the names themselves
 * are reported, renaming a member splits its figures in analytics, and the mixed upper and lower
 * case has to stay.
 */
namespace Game;

/// <summary>What offers or shows an ad. The names are sent to analytics as they stand.</summary>
public enum AdPlacementTag
{
    /// <summary>
    /// The numbers follow the order, so unknown is 0 and also the default of an unset tag; a member
    /// inserted in between shifts those after it.
    /// </summary>
    unknown, rewarded_ads_control_auto, rewarded_ads_control_settings, rewarded_ads_control_button, rewarded_popup_auto, rewarded_popup_ooc,
    rewarded_popup_button, static_post_level, static_quit, static_minimize, banner, rewarded_ads_speed_challenge_time, rewarded_level_complete,
    rewarded_ads_control_pause, rewarded_ads_club_contribute_ooc, rewarded_ads_create_club_ooc, rewarded_DC_game_retry_OOC,
    rewarded_DC_menu_retry_OOC, rewarded_popup_db, rewarded_mg_hint_OOC, rewarded_mg_continue, rewarded_mg_lives, rewarded_mg_continue_OOC,
    rewarded_ad_waterfall, rewarded_ads_control_level_complete, rewarded_alphabet_redraw_OOC, rewarded_ads_out_of_words, rewarded_ads_pet_escaped,
    rewarded_ads_out_of_lives, rewarded_chapter_complete, qzt_question_complete, rewarded_ads_chapter_complete,
}
