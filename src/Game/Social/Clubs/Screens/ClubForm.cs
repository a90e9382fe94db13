/*
 * Edits emblem, name, motto, requirement and invite rule straight in the Guild it was given, so
 * that object changes before anything is sent. View fills the controls from the club; afterwards
 * each control writes its value back. Changed follows the write, so a listener can read the new
 * state from Club at once.
 */
using static Game.Look;

namespace Game;

/// <summary>What a club's leader decides about it.</summary>
/// <param name="club">Takes the changes.</param>
sealed class ClubForm(Guild club)
{
    const int LongestName = 24, LongestMotto = 80;

    readonly Image emblem = Avatars.Club(club.AvatarId, 190);
    readonly Label requirement = Heading(size: 44, name: "requirement");
    readonly Switch isPrivate = Switch.View();

    public Guild Club => club;

    /// <summary>One of the choices is another one, or a text is finished.</summary>
    public Action? Changed { get; init; }

    public SceneObject View()
    {
        requirement.Object.Size = new(230, 60);
        (requirement.Align, requirement.Wraps) = (Align.Right, false);
        // Set at once, as this is the starting state; only a tap in ToggleInvites lets the switch
        // move.
        isPrivate.Set(club.InviteRequired, instant: true);
        ShowRequirement();
        return InColumn(24,
            InRow(0, emblem.Object, Disc("Emblem", "pencil", 50).Do(ChooseEmblem).Object),
            Written("ClubName", Localization.Localize("club_name", "CLUB NAME"), club.Name, LongestName, text => club.Name = text),
            Written("ClubMotto", Localization.Localize("club_motto", "MOTTO"), club.Motto, LongestMotto, text => club.Motto = text),
            SettingsRow.View("Requirement", GoldenCurrencyName.Icon, Localization.Localize("requirement_upper", "REQUIREMENT"), requirement.Object, NextRequirement),
            SettingsRow.View("InviteOnly", "lock", Localization.Localize("invite_only", "INVITE ONLY"), isPrivate.Object, ToggleInvites));
    }

    SceneObject Written(string name, string placeholder, string text, int longest, Action<string> take)
    {
        var entry = Entry(name, placeholder, take, longest, SettingsRow.Width);
        entry.Text = text;
        entry.Ended = _ =>
        {
            // The captured text holds what stood there at the last finish. Going from "Bees" to
            // "Wasps" raises Changed; finishing again with "Wasps" doesn't.
            if (take != null && text != entry.Text)
                Changed?.Invoke();
            text = entry.Text;
        };
        return entry.Object;
    }

    void ChooseEmblem() => Popups.OpenNext(new ChoosePicturePopup
    {
        Title = Localization.Localize("club_image", "CLUB IMAGE"), Count = Avatars.Clubs, Picture = Avatars.OfClub, Current = club.AvatarId, Chosen = TakeEmblem,
    });

    void TakeEmblem(int id)
    {
        club.AvatarId = id;
        // The image doesn't follow the club by itself, so it is changed along with the id.
        emblem.Sprite = Avatars.OfClub(id);
        Changed?.Invoke();
    }

    void NextRequirement()
    {
        var options = LeaguesEconomy.RequirementOptions;
        // Steps through the options and wraps: with four of them, index 3 leads to (3 + 1) % 4 =
        // 0. An amount that isn't among them has index -1 and so leads to the first. The options
        // mustn't be empty.
        club.requiredGolden = options[(Array.IndexOf(options, club.requiredGolden) + 1) % options.Length];
        ShowRequirement();
        Changed?.Invoke();
    }

    void ShowRequirement() => requirement.Text = club.requiredGolden == 0 ? Localization.Localize("none_upper", "NONE") : LocalNumbers.Show(club.requiredGolden);

    void ToggleInvites()
    {
        club.InviteRequired = !club.InviteRequired;
        isPrivate.Set(club.InviteRequired, instant: false);
        Changed?.Invoke();
    }
}
