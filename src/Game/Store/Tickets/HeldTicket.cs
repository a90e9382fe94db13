namespace Game;

/// <summary>What is kept of a ticket, also after it has run out: a new one on the same day brings no second reward.</summary>
public sealed class HeldTicket
{
    public bool IsHeld { get; set; }

    /// <summary>By the server's clock.</summary>
    public DateTime Started { get; set; }

    /// <inheritdoc cref="Started"/>
    public DateTime Collected { get; set; }
}
