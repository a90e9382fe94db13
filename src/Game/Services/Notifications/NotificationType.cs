namespace Game;

/// <summary>What a notification is about. The value is its id on the device.</summary>
public enum NotificationType
{
    ALL = 0,
    GENERAL = 1,
    BONUS_CREDITS = 2,
    FREE_HINT_48 = 5,
    FREE_HINT_1 = 6,
    POST_AD = 7,
    INSTALL_RECAPTURE = 14,
    LEVEL_ANSWER = 15,
    DC_REMINDER_M = 16,
    DC_REMINDER_E = 17,
    PB_REMINDER = 18,
    GT_FREE_TRIAL = 19,
    NEW_LIBRARY_BOOKS = 20,
    LIVES_REMINDER = 21,
    LIFECYCLE_DRIP = 22,
    LIFECYCLE_COND = 23,
    TDL_PET_HUNGRY = 24,
    QZT_EXTRA_LIFE = 25,
    QZT_QUESTION_OF_THE_DAY = 26,
}

/// <summary>In seconds.</summary>
public enum NotificationInterval { NO_INTERVAL = 0, DAILY = 86_400, WEEKLY = 604_800, MONTHLY = 2_419_200 }
