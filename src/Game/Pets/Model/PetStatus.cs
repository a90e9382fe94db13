namespace Pets;

/// <summary>Active ones are fed and use their abilities; inactive ones are hungry.</summary>
public enum PetStatus { LOCKED, ACTIVE, INACTIVE }
